import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { MoreToCome } from '@/components/Empty/MoreToCome';
import { Icon } from '@/components/Icon/Icon';
import { color } from '@/components/theme';

import { look } from './look';
import type { Choice, EditorProps } from './types';
import { useField } from './useField';

export const isClearable = ({
  disabled,
  selectComponents = { allowClear: true },
}: Partial<EditorProps>): boolean => !disabled && Boolean(selectComponents.allowClear);

/** Shows a choice. The row around it, or the form's own sheet, lets the user choose. */
export function Select(editor: EditorProps) {
  const { name, title = '', options = [], load, placeholder = '请选择', disabled } = editor;
  const renderLabel = editor.selectComponents?.renderLabel;
  const { value, setValue } = useField<Choice>(name);
  const ownLabel = typeof value === 'object' ? value?.label : undefined;
  const label = ownLabel ?? options.find((option) => option.value === value)?.label;
  const isEmpty = !renderLabel && !label;
  const isNameMissing = isEmpty && value && load?.data === undefined;
  return (
    <View style={look.editor}>
      {isNameMissing && load && (load.isLoading || load.failure) ? (
        <MoreToCome load={load} />
      ) : isEmpty ? (
        !disabled && <Text style={[look.value, look.pale]}>{placeholder}</Text>
      ) : (
        <Text style={[look.value, disabled && look.pale]}>{renderLabel ?? label}</Text>
      )}
      {!disabled &&
        (isClearable(editor) && !isEmpty ? (
          <Pressable
            role="button"
            aria-label={`清除${title}`}
            onPress={() => setValue('')}
            style={styles.clear}
          >
            <Icon name="a-shidia0shanchu" size={15} color={color.secondary} />
          </Pressable>
        ) : (
          <Icon name="youlayou" size={16} color={color.secondary} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Reaches to the right, away from the label, which opens the sheet.
  clear: {
    height: 48,
    justifyContent: 'center',
    paddingLeft: 12,
    marginLeft: -8,
    paddingRight: 16,
    marginRight: -16,
  },
});
