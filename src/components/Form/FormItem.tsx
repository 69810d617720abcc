import { useId, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { color, space, text } from '@/components/theme';

import { ArrowsNumber } from './ArrowsNumber';
import { Cascader } from './Cascader';
import { CascaderSheet } from './CascaderSheet';
import { DateSheet } from './DateSheet';
import { Input } from './Input';
import { NumberWrapper } from './NumberWrapper';
import { Picker } from './Picker';
import { Pictures } from './Pictures';
import { isClearable, Select } from './Select';
import { SelectSheet } from './SelectSheet';
import { SwitchWrapper } from './SwitchWrapper';
import { TextArea } from './TextArea';
import type { FormItemProps } from './types';

/** Each kind with its editor, and with the sheet that a tap on the row opens. */
const kinds = {
  select: { Editor: Select, Sheet: SelectSheet },
  picker: { Editor: Picker, Sheet: DateSheet },
  cascader: { Editor: Cascader, Sheet: CascaderSheet },
  input: { Editor: Input, Sheet: null },
  number: { Editor: NumberWrapper, Sheet: null },
  arrowsNumber: { Editor: ArrowsNumber, Sheet: null },
  switch: { Editor: SwitchWrapper, Sheet: null },
  textArea: { Editor: TextArea, Sheet: null },
  pictures: { Editor: Pictures, Sheet: null },
};

const clearing = [{ name: 'clear', label: '清除' }];

/** Editors that need the whole width, below their title. */
const wide: FormItemProps['componentType'][] = ['textArea', 'pictures'];

/** A labelled row, bound to the field `name` of the form around it. */
export function FormItem({
  componentType,
  titleStyle,
  required,
  showBorder,
  borderStyle,
  showField = true,
  onFieldPress,
  onConfirm,
  direction = wide.includes(componentType) ? 'column' : 'row',
  showTime,
  ...editor
}: FormItemProps) {
  const { name, title, options, load, disabled } = editor;
  // A row has no sheet at all before its first tap.
  const [sheet, setSheet] = useState<'none' | 'open' | 'closed'>('none');
  const titleId = useId();
  const { setValue } = useFormContext();
  if (!showField) return null;

  const { Editor, Sheet } = (componentType && kinds[componentType]) || {};
  const opensSheet = Sheet && !disabled;
  const press = onFieldPress ?? (opensSheet ? () => setSheet('open') : undefined);
  const content = (
    <>
      {Boolean(title) && (
        <View style={styles.title}>
          <Text id={titleId} style={[text.note, titleStyle]}>
            {title}
            {required && <Text style={styles.required}> *</Text>}
          </Text>
        </View>
      )}
      <View style={direction === 'row' ? styles.editor : styles.below}>
        {Editor && <Editor {...editor} />}
      </View>
    </>
  );
  return (
    <>
      {press ? (
        <Pressable
          // A choice may hold a button of its own, which a browser doesn't allow inside a button.
          role={Sheet ? 'combobox' : 'button'}
          aria-labelledby={title && titleId}
          aria-expanded={Sheet ? sheet === 'open' : undefined}
          // An iPhone's screen reader reads the row as a whole, and can't reach the button that clears the choice.
          accessibilityActions={Editor === Select && isClearable(editor) ? clearing : undefined}
          onAccessibilityAction={() => setValue(name, '')}
          onPress={press}
          style={styles[direction]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={styles[direction]}>{content}</View>
      )}
      {showBorder && <View style={[styles.border, borderStyle]} />}
      {Sheet && sheet !== 'none' && (
        <Sheet
          name={name}
          title={title}
          options={options}
          load={load}
          onConfirm={onConfirm}
          showTime={showTime}
          visible={sheet === 'open'}
          onClose={() => setSheet('closed')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { flexDirection: 'column' },
  title: { minHeight: 48, justifyContent: 'center', marginRight: 12 },
  required: { ...text.note, color: color.danger },
  editor: { flex: 1, justifyContent: 'center' },
  below: { paddingBottom: space.m },
  border: { height: 1, backgroundColor: color.background },
});
