import { Camera, CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

import { tellOfRefusal } from './cameraRefusal';

type Props = {
  /** Told of every sight of a code, so the same one may come several times. */
  onScan: (data: string, type: string) => void;
};

const qrCodes = { barcodeTypes: ['qr' as const] };

/** Asks for the camera, and resolves to whether it may be used. A refusal is told to the person. */
export async function askForCamera(): Promise<boolean> {
  const { granted } = await Camera.requestCameraPermissionsAsync();
  if (!granted) tellOfRefusal();
  return granted;
}

/** The camera's picture, in which QR codes are read. Fills its parent. */
export function ScannerView({ onScan }: Props) {
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={qrCodes}
      onBarcodeScanned={({ data, type }) => onScan(data, type)}
    />
  );
}
