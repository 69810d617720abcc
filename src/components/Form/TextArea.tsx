import { RemarkTextArea } from './RemarkTextArea';
import type { EditorProps } from './types';
import { useField } from './useField';

export function TextArea({ name, title, placeholder, disabled }: EditorProps) {
  const { value, setValue, touch } = useField<string>(name);
  return (
    <RemarkTextArea
      value={value ?? ''}
      onChangeValue={setValue}
      onBlur={touch}
      title={title}
      placeholder={placeholder}
      disabled={disabled}
    />
  );
}
