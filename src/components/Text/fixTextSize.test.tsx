import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { fixTextSize } from './fixTextSize';

test('no text follows the font size of the phone', () => {
  fixTextSize();
  render(
    <Text>
      合计 <Text>12</Text>
    </Text>,
  );
  expect(screen.getByText('12')).toHaveProp('allowFontScaling', false);
  expect(screen.getByText(/合计/)).toHaveProp('allowFontScaling', false);
});
