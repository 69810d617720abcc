import { delay } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { color, fontSize, radius, space } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';

import { createCodeReader } from './codeReader';
import type * as phone from './scanner';

const openCamera = async () =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

const closeCamera = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

/** Without a camera this is true as well: the code can be typed then. */
export const askForCamera: typeof phone.askForCamera = () =>
  openCamera().then(
    (stream) => {
      closeCamera(stream);
      return true;
    },
    (failure: Error) => {
      if (failure.name !== 'NotAllowedError') return true;
      Toast({ message: '无法使用相机，请在浏览器的网站设置中允许使用相机', duration: 4000 });
      return false;
    },
  );

export const ScannerView: typeof phone.ScannerView = ({ onScan }) => {
  const video = useRef<HTMLVideoElement>(null);
  const [hasCamera, setHasCamera] = useState(true);
  const onCode = useEffectEvent((data: string) => onScan(data, 'qr'));
  useEffect(() => {
    const visit = new AbortController();
    watch(video.current!, onCode, visit.signal).catch((failure) => {
      if (visit.signal.aborted) return;
      console.warn('No code can be read here', failure);
      setHasCamera(false);
    });
    return () => visit.abort();
  }, []);
  if (hasCamera) return <video ref={video} muted playsInline style={picture} />;
  return (
    <View style={styles.typed}>
      <TextInput
        autoFocus
        placeholder="无法扫码，请输入编码"
        placeholderTextColor={color.secondary}
        style={styles.input}
        onSubmitEditing={({ nativeEvent }) => onScan(nativeEvent.text, 'qr')}
      />
    </View>
  );
};

/** Shows the camera's picture and reads it several times a second, until the visit ends. */
async function watch(
  video: HTMLVideoElement,
  onCode: (data: string) => void,
  visit: AbortSignal,
): Promise<void> {
  const stream = await openCamera();
  const close = () => closeCamera(stream);
  if (visit.aborted) return close();
  visit.addEventListener('abort', close);
  video.srcObject = stream;
  await video.play();
  const read = await createCodeReader();
  while (!visit.aborted) {
    const code = await read(video);
    if (code && !visit.aborted) onCode(code);
    await delay(200);
  }
}

const picture = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;

const styles = StyleSheet.create({
  typed: { ...StyleSheet.absoluteFill, justifyContent: 'center', padding: space.xl },
  input: {
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: color.white,
    color: color.text,
    fontSize: fontSize.title,
  },
});
