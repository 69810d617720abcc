import type * as phone from './pickers';

export const pickFromAlbum: typeof phone.pickFromAlbum = (options) => pickMedia(options);
export const takePhoto: typeof phone.takePhoto = (options) => pickMedia(options, true);

export const pickDocuments: typeof phone.pickDocuments = async (multiple) =>
  (await chooseFiles({ multiple })).map((file) => ({ ...describe(file), type: file.type }));

async function pickMedia(
  { mediaTypes = 'images', allowsMultipleSelection, selectionLimit }: phone.MediaOptions,
  capture = false,
): Promise<phone.PickedFile[]> {
  const accept = [mediaTypes].flat().includes('videos') ? 'image/*,video/*' : 'image/*';
  const files = await chooseFiles({ accept, capture, multiple: Boolean(allowsMultipleSelection) });
  return files
    .slice(0, selectionLimit || undefined)
    .map((file) => ({ ...describe(file), type: file.type.split('/')[0] }));
}

const describe = (file: File) => ({ filename: file.name, uri: URL.createObjectURL(file) });

type Choice = { multiple: boolean; accept?: string; capture?: boolean };

function chooseFiles({ multiple, accept = '', capture = false }: Choice): Promise<File[]> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = accept;
  input.multiple = multiple;
  // Mobile browsers open the camera for this, all others the same dialog as without it.
  if (capture) input.capture = 'environment';
  // Safari forgets an input that is on no page.
  input.hidden = true;
  document.body.append(input);
  input.click();
  return new Promise((resolve) => {
    input.onchange = input.oncancel = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
  });
}
