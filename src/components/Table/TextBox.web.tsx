import { StyleSheet } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';

import { cellText } from './CellText';
import type * as phone from './TextBox';

/** One element in place of four components: a browser writes into the box itself. */
export const TextBox: typeof phone.TextBox = ({ style, textStyle, ...box }) =>
  createElement('div', { ...box, style: [styles.box, cellText, textStyle, style] });

const styles = StyleSheet.create({
  box: {
    display: 'flex',
    flexDirection: 'column',
    boxSizing: 'border-box',
    borderWidth: 0,
    borderStyle: 'solid',
    fontFamily: 'System',
  },
});
