import { delay } from 'es-toolkit';
import { getDocumentAsync } from 'expo-document-picker';
import {
  getCameraPermissionsAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';

import { tellOfRefusal } from './cameraRefusal';

export type PickedFile = {
  /** Empty when the phone has no name for it, as for a photo just taken. */
  filename: string;
  /** "image" or "video" from album and camera, a media type such as "text/csv" for documents. */
  type: string;
  /** Where it lies on the phone. */
  uri: string;
};

export type MediaOptions = ImagePickerOptions;

/** All pickers resolve to an empty list when nothing was picked, for whatever reason. */
export async function pickFromAlbum(options: MediaOptions): Promise<PickedFile[]> {
  if (!(await mayUseCamera())) return [];
  try {
    return toFiles(
      await launchImageLibraryAsync({
        mediaTypes: 'images',
        // iPhones keep photos as HEIC, which few browsers can show. This asks for JPEG instead.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
        ...options,
        base64: false,
      }),
    );
  } catch (failure) {
    console.error('launch image error', failure);
    return [];
  }
}

export async function takePhoto(options: MediaOptions): Promise<PickedFile[]> {
  if (!(await mayUseCamera())) return [];
  return launchCameraAsync(options).then(toFiles, () => []);
}

export async function pickDocuments(multiple: boolean): Promise<PickedFile[]> {
  // iOS opens nothing while the sheet with the choice is still closing.
  await delay(10);
  const { assets } = await getDocumentAsync({ type: '*/*', multiple }).catch(() => ({
    assets: null,
  }));
  return (assets ?? []).map(({ name, mimeType, uri }) => ({
    filename: name,
    type: mimeType ?? '',
    uri,
  }));
}

/** Asks as long as the phone lets it: on Android somebody may have allowed the camera for one time only. */
async function mayUseCamera(): Promise<boolean> {
  const { granted, canAskAgain } = await getCameraPermissionsAsync();
  const isAllowed = granted || (canAskAgain && (await requestCameraPermissionsAsync()).granted);
  if (!isAllowed) tellOfRefusal();
  return isAllowed;
}

function toFiles({ assets }: ImagePickerResult): PickedFile[] {
  return (assets ?? []).map(({ fileName, type, uri }) => ({
    filename: fileName ?? '',
    type: type ?? '',
    uri,
  }));
}
