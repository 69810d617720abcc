import { File } from 'expo-file-system';

export type Transfer = {
  url: string;
  contentType: string;
  /** Told whenever a part of the file has been sent. */
  onProgress: () => void;
  /** Breaks the transfer off. */
  signal: AbortSignal;
};

const unknownType = 'application/octet-stream';

/** The media type of a picked file, such as "image/png". */
export async function getContentType(uri: string): Promise<string> {
  return new File(uri).type || unknownType;
}

/** Sends a picked file as it is. Resolves to the status of the answer. */
export async function putFile(uri: string, transfer: Transfer): Promise<number> {
  const { url, contentType, onProgress, signal } = transfer;
  const { status } = await new File(uri).upload(url, {
    httpMethod: 'PUT',
    headers: { 'Content-Type': contentType },
    // In the background iOS would wait for a network for days, without a word.
    sessionType: 'foreground',
    onProgress,
    signal,
  });
  return status;
}
