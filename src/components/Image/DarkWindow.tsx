import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { ModalLayer } from '@/components/Sheet/ModalLayer';
import { color } from '@/components/theme';

type Props = {
  label: string;
  visible: boolean;
  onClose: () => void;
  /** What the phone's back key does. */
  onBack?: () => void;
  /** Whether a tap on the black ground closes the window. */
  maskClosable?: boolean;
  /** False leaves the darker band out, and keeps the glyph within the first 44 points of the window. */
  hasBand?: boolean;
  children: ReactNode;
};

/** The whole screen in black, for pictures and the camera, with a glyph that closes it. */
export function DarkWindow({
  label,
  visible,
  onClose,
  onBack = onClose,
  maskClosable = false,
  hasBand = true,
  children,
}: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <ModalLayer label={label} visible={visible} onClose={onBack} contentStyle={styles.window}>
      {() => (
        <>
          <StatusBar style="light" />
          {maskClosable && (
            <Pressable
              aria-hidden
              tabIndex={-1}
              style={StyleSheet.absoluteFill}
              onPress={onClose}
            />
          )}
          {children}
          {hasBand && <View style={styles.band} />}
          <Pressable
            role="button"
            aria-label="关闭"
            onPress={onClose}
            style={[styles.close, { top: hasBand ? top + 12 : top - 6 }]}
          >
            <Icon name="a-tongyongaRX" size={20} color={color.background} />
          </Pressable>
        </>
      )}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 108,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
  close: {
    position: 'absolute',
    right: 0,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
