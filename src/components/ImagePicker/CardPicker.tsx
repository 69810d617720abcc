import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { BaseImage } from '@/components/Image/BaseImage';
import { color, radius } from '@/components/theme';

import type { LookProps } from './types';

export function CardPicker({
  files,
  isFull = false,
  onAdd,
  onRemove,
  onPreview,
  buttonStyle,
  itemStyle,
}: LookProps & { isFull?: boolean }) {
  return (
    <View style={styles.row}>
      {!isFull && (
        <Pressable
          role="button"
          aria-label="添加"
          onPress={onAdd}
          style={[styles.tile, styles.add, buttonStyle]}
        >
          <Icon name="jiatu" size={24} color={color.secondary} />
        </Pressable>
      )}
      {files.map((file, index) => (
        <View key={file.id ?? index} style={styles.cell}>
          <Pressable
            role="button"
            aria-label={`查看第${index + 1}张`}
            onPress={() => onPreview(index)}
            style={[styles.frame, itemStyle]}
          >
            <BaseImage uri={file.uri} contentFit="cover" style={[styles.tile, styles.picture]} />
          </Pressable>
          <Pressable
            role="button"
            aria-label={`删除第${index + 1}张`}
            onPress={() => onRemove(file)}
            style={styles.remove}
          >
            <Icon name="a-shidia0shanchu" size={17} color={color.remove} />
          </Pressable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: 56, height: 56, borderWidth: 1, borderRadius: radius.m },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 4,
    marginRight: 8,
    borderStyle: 'dashed',
    borderColor: color.faint,
    backgroundColor: color.background,
  },
  cell: { width: 64, height: 64 },
  frame: { marginTop: 4, marginRight: 8, borderRadius: radius.m },
  picture: { borderColor: color.border },
  // The glyph stands 2 outside the cell's corner; a finger may miss it by some points.
  remove: { position: 'absolute', top: -12, right: -12, padding: 10 },
});
