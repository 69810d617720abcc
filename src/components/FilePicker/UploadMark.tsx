import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { Spinner } from '@/components/Toast/Spinner';
import { color, radius, text } from '@/components/theme';

import type { UploadState } from './uploads';

type Props = {
  state: UploadState;
  retry?: () => void;
  /** What is uploaded, for a screen reader. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** Lies over the picture of a file that isn't uploaded yet: it is on its way, or can be tried again. */
export function UploadMark({ state, retry, label = '', style }: Props) {
  if (state === 'done') return null;
  const look = [styles.mark, style];
  if (state === 'running') {
    return (
      <View role="progressbar" aria-label={`正在上传${label}`} style={look}>
        <Spinner size={20} color={color.white} />
      </View>
    );
  }
  return (
    <Pressable role="button" aria-label={`重新上传${label}`} onPress={retry} style={look}>
      <Icon name="shuaxin" size={16} color={color.white} />
      <Text style={styles.retry}>重试</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  mark: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: 'rgba(19, 21, 35, 0.5)',
  },
  retry: { ...text.small, lineHeight: 16, color: color.white },
});
