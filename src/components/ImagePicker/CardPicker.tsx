import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { useUpload } from '@/components/FilePicker/uploads';
import { Icon } from '@/components/Icon/Icon';
import { color, radius } from '@/components/theme';

import { PictureTile } from './PictureTile';
import type { LookProps, ShownFile } from './types';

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
          style={[styles.add, buttonStyle]}
        >
          <Icon name="jiatu" size={24} color={color.secondary} />
        </Pressable>
      )}
      {files.map((file, index) => (
        <Tile
          key={file.id || file.uri || index}
          file={file}
          name={`第${index + 1}张`}
          onPress={() => onPreview(index)}
          onRemove={() => onRemove(index)}
          style={itemStyle}
        />
      ))}
    </View>
  );
}

type TileProps = Omit<ComponentProps<typeof PictureTile>, 'url' | 'upload'> & { file: ShownFile };

function Tile({ file, ...tile }: TileProps) {
  return <PictureTile {...tile} url={file.uri || file.url} upload={useUpload(file)} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  add: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 4,
    marginRight: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.faint,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
});
