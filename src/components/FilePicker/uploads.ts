import { useStore } from 'zustand';

import { Toast } from '@/components/Toast/Toast';
import type { PickedFile } from '@/device/pickers';
import { createPersonalStore } from '@/store/personal';

import { OSSClient, type UploadedFile } from './OSSClient';

export type UploadState = 'running' | 'failed' | 'done';

type Upload = {
  file: PickedFile;
  folder: string | undefined;
  state: UploadState;
  result: Promise<UploadedFile>;
};

/** The uploads of the picked files, by the address that each file has on the phone. */
const uploads = createPersonalStore<Record<string, Upload | undefined>>(() => ({}));

export function startUploads(files: readonly PickedFile[], folder?: string): void {
  const client = OSSClient({ folder });
  for (const file of files) {
    const result = client.uploadFile([file]).then(([uploaded]) => uploaded);
    const tell = (state: UploadState) => {
      uploads.setState({ [file.uri]: { file, folder, state, result } });
    };
    tell('running');
    result.then(
      () => tell('done'),
      (failure) => {
        tell('failed');
        // The request client has shown a refusal already. This toast takes the place of that one.
        Toast(typeof failure === 'string' ? failure : '文件上传失败');
      },
    );
  }
}

/** Starts an upload again if it has failed. */
export function retryUpload({ uri = '' }: { uri?: string }): void {
  const upload = uploads.getState()[uri];
  if (upload?.state === 'failed') startUploads([upload.file], upload.folder);
}

/** The state of a file's upload, and a way to retry it. A file that was never picked here counts as "done". */
export function useUpload(file: { uri?: string }) {
  const state = useStore(uploads, (all) => all[file.uri ?? '']?.state ?? 'done');
  return { state, retry: () => retryUpload(file) };
}

/** A file that the platform has. */
export type KeptFile = {
  url: string | null | undefined;
  id?: string;
  /** A picture for the list, if it isn't the one at `url`. */
  uri?: string;
  filename?: string;
  fileName?: string;
};

/** What a form holds of its files: those of its record, and those picked since. */
export type FormFile = KeptFile | PickedFile;

/**
 * The files of a form as the platform knows them, with ids and addresses. Waits for those that are
 * still on their way, and stops the submit that asks if one of them has failed.
 */
export function uploaded(files: readonly PickedFile[]): Promise<UploadedFile[]>;
export function uploaded<File extends KeptFile>(
  files: readonly (File | PickedFile)[] | null | undefined,
): Promise<(File | UploadedFile)[]>;
export async function uploaded(files?: readonly FormFile[] | null): Promise<FormFile[]> {
  return Promise.all((files ?? []).map((file) => ('url' in file ? file : resultOf(file))));
}

async function resultOf(file: PickedFile): Promise<UploadedFile> {
  if (!uploads.getState()[file.uri]) startUploads([file]);
  try {
    return await uploads.getState()[file.uri]!.result;
  } catch {
    throw '有文件未上传成功，请重试或删除';
  }
}
