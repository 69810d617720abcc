import type * as phone from './localFile';

const read = async (uri: string) => (await fetch(uri)).blob();

export const getContentType: typeof phone.getContentType = async (uri) =>
  (await read(uri)).type || 'application/octet-stream';

/** `fetch` can't tell how far an upload has come, the older way can. */
export const putFile: typeof phone.putFile = async (uri, transfer) => {
  const file = await read(uri);
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('PUT', transfer.url);
    request.setRequestHeader('Content-Type', transfer.contentType);
    request.upload.onprogress = transfer.onProgress;
    request.onload = () => resolve(request.status);
    request.onerror = request.onabort = () => reject(new Error('The upload broke off'));
    transfer.signal.addEventListener('abort', () => request.abort());
    request.send(file);
  });
};
