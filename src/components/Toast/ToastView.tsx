import { useEffect, useState, type ReactElement } from 'react';
import { Dimensions, StyleSheet, Text, View, type TextStyle } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color, fontSize, radius, space } from '@/components/theme';

import { Fade } from './Fade';
import { Loading } from './Loading';

export type ToastType = 'info' | 'loading' | 'success' | 'fail' | 'warn';

export type ToastOptions = {
  message?: string;
  type?: ToastType;
  /** Drawn above the text in place of the type's own glyph: a glyph's name or an element. */
  icon?: IconName | ReactElement;
  iconSize?: number;
  position?: 'middle' | 'top' | 'bottom';
  /** Milliseconds until it fades; 0 or less keeps it until it is removed. */
  duration?: number;
  loadingType?: 'circular' | 'spinner';
  /** The height in which it is placed, when that is not the whole window. */
  parentHeight?: number;
  onClose?: () => void;
  onOpened?: () => void;
};

const glyphs: { [type in ToastType]?: IconName } = {
  success: 'a-tongyongaHduigou',
  fail: 'a-tongyongaRX',
  warn: 'tixing',
};

export function ToastView({
  message,
  type = 'info',
  icon = glyphs[type],
  iconSize,
  position = 'middle',
  duration = 2000,
  loadingType,
  parentHeight,
  onClose,
  onOpened,
}: ToastOptions) {
  const [visible, setVisible] = useState(true);
  // Counted from the first drawing: a later duration doesn't start it again.
  const [lifetime] = useState(duration);
  useEffect(() => {
    if (lifetime <= 0) return;
    const timer = setTimeout(() => setVisible(false), lifetime);
    return () => clearTimeout(timer);
  }, [lifetime]);

  const hasPicture = Boolean(icon) || type === 'loading';
  return (
    <View style={[styles.place, { height: parentHeight || window.height }, styles[position]]}>
      <Fade visible={visible} onEntered={onOpened} onExited={onClose}>
        <View
          role="alert"
          accessibilityLiveRegion="polite"
          style={[styles.box, hasPicture ? styles.glyphBox : styles.textBox]}
        >
          {typeof icon === 'string' ? (
            <Icon name={icon} size={iconSize || 36} color={color.white} style={styles.icon} />
          ) : (
            icon
          )}
          {!icon && type === 'loading' && (
            <Loading type={loadingType} color={color.white} style={styles.loading} />
          )}
          {Boolean(message) && (
            <Text textBreakStrategy="balanced" style={[styles.text, balanced]}>
              {message}
            </Text>
          )}
        </View>
      </Fade>
    </View>
  );
}

const window = Dimensions.get('window');

/** No last character alone on its line. Browsers know this, phones have a property for it. */
const balanced = { textWrap: 'balance' } as TextStyle;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    // The box may take up 70 % of the width.
    paddingHorizontal: '15%',
    pointerEvents: 'none',
  },
  top: { paddingTop: 0.2 * window.height },
  middle: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end', paddingBottom: 0.2 * window.height },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  textBox: { minWidth: 120, paddingHorizontal: space.m, paddingVertical: space.s },
  glyphBox: { width: 120, minHeight: 120, padding: space.l },
  icon: { marginBottom: space.s },
  loading: { margin: space.xs, marginBottom: space.m },
  text: { color: color.white, fontSize: fontSize.body, lineHeight: 20, textAlign: 'center' },
});
