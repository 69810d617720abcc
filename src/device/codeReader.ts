import wasm from 'zxing-wasm/reader/zxing_reader.wasm';

type Detector = { detect: (picture: HTMLVideoElement) => Promise<{ rawValue: string }[]> };
type DetectorClass = new (options: { formats: ['qr_code'] }) => Detector;

/** Reads the QR code in a picture with what the browser has for it, or with a reader of our own. */
export async function createCodeReader() {
  const { BarcodeDetector: native } = globalThis as { BarcodeDetector?: DetectorClass };
  const Detector = native ?? (await loadDetector());
  const detector = new Detector({ formats: ['qr_code'] });
  return async (picture: HTMLVideoElement): Promise<string | undefined> =>
    (await detector.detect(picture))[0]?.rawValue;
}

async function loadDetector(): Promise<DetectorClass> {
  const { BarcodeDetector, setZXingModuleOverrides } = await import('barcode-detector/ponyfill');
  // Left to itself the library fetches this file from a public server.
  setZXingModuleOverrides({ locateFile: () => wasm });
  return BarcodeDetector;
}
