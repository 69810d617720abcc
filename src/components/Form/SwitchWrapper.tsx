import { StyleSheet, Text, View } from 'react-native';

import { look } from './look';
import { Switch, type SwitchProps } from './Switch';
import type { EditorProps } from './types';
import { useField } from './useField';

export function SwitchWrapper({
  name,
  title,
  disabled,
  switchComponents: { rightLabel, rightLabelStyle } = {},
  onChange,
  componentProps,
}: EditorProps) {
  const { value, setValue } = useField<SwitchProps['value']>(name);
  const label = Array.isArray(rightLabel)
    ? rightLabel.find((entry) => entry.value === Boolean(value))?.label
    : rightLabel;
  return (
    <View style={look.editor}>
      <Text style={[look.value, styles.label, rightLabelStyle]}>{label}</Text>
      <View style={styles.switch}>
        <Switch
          value={value}
          disabled={disabled}
          onValueChange={(next) => {
            if (onChange?.(next) !== true) setValue(next);
          }}
          aria-label={title}
          {...componentProps}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginRight: 12 },
  switch: { marginRight: 10 },
});
