import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { NewTextInput } from './NewTextInput';

test('only the field keeps what parts the letters that an iPhone may still turn into a character', () => {
  const reported = jest.fn();
  function Code() {
    const [code, setCode] = useState('');
    const change = (text: string) => {
      reported(text);
      setCode(text);
    };
    return <NewTextInput aria-label="编码" value={code} onChangeText={change} />;
  }
  render(<Code />);
  const field = screen.getByLabelText('编码');
  for (const [typed, text] of [
    ['y', 'y'],
    ['y\u2006f', 'yf'],
    ['衣服', '衣服'],
    ['衣服 A', '衣服 A'],
  ]) {
    fireEvent.changeText(field, typed);
    expect(reported).toHaveBeenLastCalledWith(text);
    expect(field).toHaveProp('value', typed);
  }
});
