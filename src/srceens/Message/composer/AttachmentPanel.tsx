import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { FilePicker, PickerType } from '@/components/FilePicker/FilePicker';
import { Icon, WebIcon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';
import type { PickedFile } from '@/device/pickers';

const tiles = [
  { label: '图片', glyph: <Icon name="tu" size={20} />, source: PickerType.ALBUM },
  { label: '拍照', glyph: <WebIcon name="xiangji" size={20} />, source: PickerType.CAMERA },
];

export function AttachmentPanel({ onPick }: { onPick: (file: PickedFile) => void }) {
  const { handlePickerSelect } = FilePicker({ onPick: ([file]) => onPick(file) });
  return (
    <View style={styles.panel}>
      {tiles.map(({ label, glyph, source }) => (
        <Pressable
          key={label}
          role="button"
          onPress={() => handlePickerSelect([source])}
          style={styles.tile}
        >
          <View style={styles.square}>{glyph}</View>
          <Text style={text.note}>{label}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', height: 116, paddingTop: 20 },
  tile: { alignItems: 'center', gap: space.s, width: '20%' },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: radius.m,
    backgroundColor: color.white,
  },
});
