import { useState } from 'react';
import { useController } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { ModalPicker } from '@/components/Picker/ModalPicker';
import type { PickerOption } from '@/components/Picker/options';
import { color, radius, space, text } from '@/components/theme';

import { FieldMessage } from '../parts/TextField';

type Props = {
  /** The field of the form around. */
  name: string;
  /** Asks for the choice, in the empty row and under it. */
  prompt: string;
  options: PickerOption[];
  /** Given when the options were lost: the next tap on the row asks for them. */
  askAgain?: () => Promise<void>;
  /** The field holds the whole way down to the choice, not one option. */
  isPath?: boolean;
  onChosen?: () => void;
};

/** A choice that has to be made. The field holds the chosen option with all that came with it. */
export function FormItemSelect({
  name,
  prompt,
  options,
  askAgain,
  isPath = false,
  onChosen,
}: Props) {
  const {
    field: { value, onChange },
    fieldState: { error },
    formState: { isSubmitted },
  } = useController({
    name,
    rules: { validate: (choice) => toPath(choice).length > 0 || prompt },
  });
  const path = toPath(value);
  const [picker, setPicker] = useState<'none' | 'open' | 'closed'>('none');
  return (
    <>
      <Pressable
        role="button"
        onPress={() => {
          void askAgain?.();
          setPicker('open');
        }}
        style={styles.row}
      >
        <Text numberOfLines={1} style={[styles.text, path.length === 0 && styles.prompt]}>
          {path.map(({ label }) => label).join('/') || prompt}
        </Text>
        <Icon name="a-jiantoua2xialaxia" size={12} color={color.secondary} />
      </Pressable>
      <FieldMessage>{isSubmitted && error?.message}</FieldMessage>
      {picker !== 'none' && (
        <ModalPicker
          visible={picker === 'open'}
          onClose={() => setPicker('closed')}
          options={options}
          value={path.map((option) => option.value)}
          onOk={(_values, items) => {
            onChange(isPath ? items : items[0]);
            onChosen?.();
          }}
        />
      )}
    </>
  );
}

function toPath(value: PickerOption | PickerOption[] | null): PickerOption[] {
  return [value ?? []].flat();
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: color.white,
  },
  text: { ...text.body, flex: 1 },
  prompt: { color: color.secondary },
});
