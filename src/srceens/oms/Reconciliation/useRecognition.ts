import { useEffect, useRef, useState } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';

import { uploaded, useUpload, type FormFile, type KeptFile } from '@/components/FilePicker/uploads';
import { Toast } from '@/components/Toast/Toast';
import { postOcrRecognizeInvoice } from '@/services/aicenter/ocr';
import { dataOf } from '@/utils/request';

import { isRecognized, withRecognized, type InvoiceForm } from './invoiceForm';

/**
 * Reads each picture of an invoice that is picked, and fills the form with what it says unless another picture is
 * shown by then. After a failure (`isUnreadable`), the form still holds what was there before.
 */
export function useRecognition(form: UseFormReturn<InvoiceForm>) {
  const [shown] = useWatch({ control: form.control, name: 'files' });
  // A stored picture (with a `url`) isn't read again. Any other is told from the next by its place on the phone,
  // because the form copies the records of its files.
  const uri = shown && !('url' in shown) ? shown.uri : undefined;
  // After a failed upload, a picture is read once the upload has been tried again.
  const hasFailed = useUpload({ uri }).state === 'failed';
  const [read, setRead] = useState<string>();
  const [unreadable, setUnreadable] = useState('');
  /** The form as it was when the picture was picked. It stays the same when the upload is tried again. */
  const picked = useRef<{ uri: string; before: InvoiceForm }>(undefined);
  useEffect(() => {
    if (!uri) return;
    if (picked.current?.uri !== uri) picked.current = { uri, before: { ...form.getValues() } };
    const { before } = picked.current;
    if (hasFailed) return;
    let isShown = true;
    recognize(form.getValues('files'))
      .then((invoice) => {
        if (isShown) form.reset(withRecognized(form.getValues(), invoice, before));
      })
      // The request client has shown a refusal already. This toast takes the place of that one.
      .catch((failure) => {
        if (!isShown) return;
        Toast(typeof failure === 'string' ? failure : '识别失败');
        setUnreadable(uri);
      })
      .finally(() => isShown && setRead(uri));
    return () => {
      isShown = false;
    };
  }, [uri, hasFailed, form]);
  return {
    isReading: uri !== undefined && !hasFailed && uri !== read,
    isUnreadable: uri === unreadable,
  };
}

async function recognize(files: FormFile[]) {
  const [{ url }] = await uploaded<KeptFile>(files);
  const invoice = url ? dataOf(await postOcrRecognizeInvoice({ url })) : null;
  if (!invoice || !isRecognized(invoice)) throw '识别失败';
  return invoice;
}
