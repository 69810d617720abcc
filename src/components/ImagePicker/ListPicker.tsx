import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { UploadMark } from '@/components/FilePicker/UploadMark';
import { useUpload } from '@/components/FilePicker/uploads';
import { Icon } from '@/components/Icon/Icon';
import { BaseImage } from '@/components/Image/BaseImage';
import { color, radius, text } from '@/components/theme';

import { getKindPicture } from './kind';
import type { LookProps, ShownFile } from './types';

export function ListPicker({
  files,
  onAdd,
  onRemove,
  onPreview,
  buttonStyle,
  itemStyle,
}: LookProps) {
  return (
    <View>
      {files.map((file, index) => (
        <Row
          key={file.id || file.uri || index}
          file={file}
          onPress={() => onPreview(index)}
          onRemove={() => onRemove(index)}
          style={itemStyle}
        />
      ))}
      <Pressable role="button" aria-label="添加" onPress={onAdd} style={[styles.add, buttonStyle]}>
        <Icon name="a-tongyonga0xinzeng" size={16} color={color.primary} />
      </Pressable>
    </View>
  );
}

type RowProps = {
  file: ShownFile;
  onPress: () => void;
  onRemove: () => void;
  style?: StyleProp<ViewStyle>;
};

function Row({ file, onPress, onRemove, style }: RowProps) {
  const upload = useUpload(file);
  const picture = getKindPicture(file);
  const name = file.filename || file.fileName || '';
  return (
    <View style={[styles.row, style]}>
      <View style={styles.picture}>
        <Pressable
          role="button"
          aria-label={`查看${name}`}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        >
          {picture && (
            <BaseImage source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
          )}
        </Pressable>
        <UploadMark {...upload} label={name} />
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Pressable role="button" aria-label={`删除${name}`} onPress={onRemove} style={styles.remove}>
        <Icon name="a-tongyongaNlajitong" size={16} color={color.secondary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  picture: { width: 40, height: 40, marginRight: 8, borderRadius: radius.m, overflow: 'hidden' },
  name: { ...text.body, width: 256, flexShrink: 1 },
  remove: { marginLeft: 'auto', padding: 14, marginRight: -14 },
  add: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.primary,
    borderRadius: radius.m,
  },
});
