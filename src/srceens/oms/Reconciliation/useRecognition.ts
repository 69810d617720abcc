import { useEffect, useRef, useState } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';

import { uploaded, useUpload, type FormFile, type KeptFile } from '@/components/FilePicker/uploads';
import { Toast } from '@/components/Toast/Toast';
import { postOcrRecognizeInvoice } from '@/services/aicenter/ocr';
import { dataOf } from '@/utils/request';

import { isRecognized, withRecognized, type InvoiceForm } from './invoiceForm';

/**
 * Fills the form from each picture that is picked, if that is still the one shown by then. Tells whether it is
 * being read, or could not be: the form still holds what was there before.
 */
export function useRecognition(form: UseFormReturn<InvoiceForm>) {
  const [shown] = useWatch({ control: form.control, name: 'files' });
  // A stored picture has been read before. The form copies what it holds: only the place stays the same.
  const uri = shown && !('url' in shown) ? shown.uri : undefined;
  // One that didn't reach the platform is read once another try has brought it there.
  const hasFailed = useUpload({ uri }).state === 'failed';
  const [read, setRead] = useState<string>();
  const [unreadable, setUnreadable] = useState('');
  /** The form as it was when the picture was picked, however often that is sent. */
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
      // The request client or the upload has said more, if there was more to say.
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
