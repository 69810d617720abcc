import { RemarkTextArea } from './RemarkTextArea';
import type { EditorProps } from './types';
import { useField } from './useField';

export function TextArea({ name, title, placeholder, disabled }: EditorProps) {
  const { value, setValue } = useField<string>(name);
  return (
    <RemarkTextArea
      value={value ?? ''}
      onChangeValue={setValue}
      title={title}
      placeholder={placeholder}
      disabled={disabled}
    />
  );
}
