import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { UploadMark } from '@/components/FilePicker/UploadMark';
import type { useUpload } from '@/components/FilePicker/uploads';
import { Icon } from '@/components/Icon/Icon';
import { BaseImage } from '@/components/Image/BaseImage';
import { color, radius } from '@/components/theme';

type Props = {
  url?: string | null;
  /** What a screen reader calls the picture. */
  name: string;
  upload: ReturnType<typeof useUpload>;
  onPress?: () => void;
  onRemove: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A picked picture with its removal, and with its upload as long as that lasts. */
export function PictureTile({ url, name, upload, onPress, onRemove, style }: Props) {
  return (
    <View style={styles.cell}>
      <View style={[styles.frame, style]}>
        <Pressable
          role={onPress && 'button'}
          aria-label={`查看${name}`}
          disabled={!onPress}
          onPress={onPress}
        >
          <BaseImage url={url} contentFit="cover" style={styles.picture} />
        </Pressable>
        <UploadMark {...upload} label={name} />
      </View>
      <Pressable role="button" aria-label={`删除${name}`} onPress={onRemove} style={styles.remove}>
        <Icon name="a-shidia0shanchu" size={17} color={color.remove} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { width: 64, height: 64 },
  frame: { marginTop: 4, marginRight: 8, borderRadius: radius.m },
  picture: {
    width: 56,
    height: 56,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: radius.m,
  },
  // The glyph stands 2 outside the cell's corner; a finger may miss it by some points.
  remove: { position: 'absolute', top: -12, right: -12, padding: 10 },
});
