import type { ComponentProps, ReactNode } from 'react';
import type { KeyboardTypeOptions, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconName } from '@/components/Icon/glyphs';
import type { ImagePicker } from '@/components/ImagePicker/ImagePicker';
import type { ChosenOption, PickerOption } from '@/components/Picker/options';
import type { Load } from '@/utils/useLoad';

import type { SwitchProps } from './Switch';

export const FORM_COMPONENT_TYPE = {
  SELECT: 'select',
  PICKER: 'picker',
  CASCADER: 'cascader',
  INPUT: 'input',
  NUMBER: 'number',
  ARROWSNUMBER: 'arrowsNumber',
} as const;

/** What a select field holds: the bare value, or a record with its label. */
export type Choice = PickerOption['value'] | { label?: string; value: PickerOption['value'] };

/** What an editor takes. Only `name` is a must: an editor can stand in a form without a row. */
export type EditorProps = {
  /** The path of the field in the form around: "details[0].unitPrice". */
  name: string;
  /** What a screen reader calls the editor. */
  title?: string;
  placeholder?: string;
  disabled?: boolean;
  itemStyle?: StyleProp<TextStyle>;
  keyboardType?: KeyboardTypeOptions;
  /** The glyph behind a date. */
  iconName?: IconName;
  options?: PickerOption[];
  /** What brings the options. The sheet and a chosen id show that they are missing, and ask again. */
  load?: Load;
  numberComponents?: {
    /** A greater number is refused. 0 sets no limit. */
    max?: number;
    /**
     * Only "decimal" takes decimals. "digits" takes all digits of a text, where the others stop at the first
     * other character, and shows nothing for 0.
     */
    mode?: 'default' | 'decimal' | 'digits';
    /** With "decimal": how many places after the point can be typed. No limit unless given. */
    places?: number;
    /** Stands in the field until something is written into it, even an empty text. */
    preset?: number | '' | null;
  };
  selectComponents?: {
    /** Whether a choice can be cleared. Without `selectComponents` it can. */
    allowClear?: boolean;
    /** Stands in for the chosen label, also while nothing is chosen. */
    renderLabel?: ReactNode;
  };
  switchComponents?: {
    rightLabel?: string | { label: string; value: boolean }[];
    rightLabelStyle?: StyleProp<TextStyle>;
  };
  inputComponents?: {
    renderIcon?: ReactNode;
    /** "secret" shows a dot for each character. */
    inputMode?: 'bold' | 'secret';
  };
  pictureComponents?: Pick<
    ComponentProps<typeof ImagePicker>,
    'mode' | 'type' | 'uploadType' | 'maxLength'
  >;
  /** Goes to the switch, after everything else. */
  componentProps?: Partial<SwitchProps>;
  /** Gets the typed text, or the new value of a switch. If it returns true, the field isn't written. */
  onChange?(value: string | SwitchProps['value']): unknown;
  onBlur?: () => void;
};

export type FormItemProps = EditorProps & {
  componentType?:
    | (typeof FORM_COMPONENT_TYPE)[keyof typeof FORM_COMPONENT_TYPE]
    | 'textArea'
    | 'switch'
    | 'pictures';
  titleStyle?: StyleProp<TextStyle>;
  /** Marks the row; it checks nothing. */
  required?: boolean;
  /** A line under the row. */
  showBorder?: boolean;
  borderStyle?: StyleProp<ViewStyle>;
  showField?: boolean;
  /** Takes the place of all that a tap on the row does, also while it is disabled. */
  onFieldPress?: () => void;
  /** For "select": gets the choice, which is then not written into the field. */
  onConfirm?: (chosen: ChosenOption<PickerOption>[]) => unknown;
  direction?: 'row' | 'column';
  /** For "picker": the time as well as the day. */
  showTime?: boolean;
};

export type FieldSheetProps = Pick<
  FormItemProps,
  'name' | 'title' | 'options' | 'load' | 'onConfirm' | 'showTime'
> & { visible: boolean; onClose: () => void };
