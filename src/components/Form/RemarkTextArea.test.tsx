import { render, screen } from '@testing-library/react-native';

import { RemarkTextArea } from './RemarkTextArea';

test('a text that came longer than anybody may type stays whole', () => {
  const text = '长'.repeat(250);
  render(<RemarkTextArea value={text} onChangeValue={() => {}} />);
  // Android would cut the text to this length.
  expect(screen.getByDisplayValue(text).props.maxLength).toBe(250);
});
