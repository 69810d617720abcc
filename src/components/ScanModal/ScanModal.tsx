import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import { DarkWindow } from '@/components/Image/DarkWindow';
import { askForCamera, ScannerView } from '@/device/scanner';
import { useHasBeen } from '@/utils/useHasBeen';

export type ScanModalHandle = {
  /** Asks for the camera unless it may be used already. A refusal leaves the scanner closed. */
  open: () => void;
  hide: () => void;
};

type Props = {
  ref: Ref<ScanModalHandle>;
  /** Gets the text of the first QR code and its type; the scanner closes by itself. */
  onSuccessBack?: (data: string, type: string) => void;
  /** Whether a tap on the black ground closes the scanner. */
  maskClosable?: boolean;
};

export function ScanModal({ ref, onSuccessBack, maskClosable }: Props) {
  const [isShown, setShown] = useState(false);
  const mayUseCamera = useRef(false);
  // False once a code has been read: the camera still sees it until the scanner has faded out.
  const isReading = useRef(false);

  const open = async () => {
    if (!mayUseCamera.current) mayUseCamera.current = await askForCamera();
    isReading.current = mayUseCamera.current;
    setShown(mayUseCamera.current);
  };
  const hide = () => {
    isReading.current = false;
    setShown(false);
  };
  useImperativeHandle(ref, () => ({ open, hide }));

  const report = (data: string, type: string) => {
    if (!isReading.current) return;
    hide();
    onSuccessBack?.(data, type);
  };
  const hasBeenShown = useHasBeen(isShown);
  if (!hasBeenShown) return null;
  return (
    <DarkWindow
      label="扫码"
      visible={isShown}
      onClose={hide}
      onBack={() => {}}
      maskClosable={maskClosable}
    >
      <ScannerView onScan={report} />
    </DarkWindow>
  );
}
