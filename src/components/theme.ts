import { StyleSheet, type ViewStyle } from 'react-native';

/** The look of the app: style sheets take their colours, distances and text sizes from here. */
export const color = {
  primary: '#0058FF',
  primaryTint: 'rgba(0, 88, 255, 0.08)',
  text: '#131523',
  secondary: '#7E84A3',
  faint: '#D7DBEC',
  /** Lines between rows and the ground behind cards. */
  background: '#F5F6FA',
  border: '#E6E9F4',
  white: '#FFFFFF',
  danger: '#F0142F',
  /** The red of an action that removes something. */
  remove: '#D63200',
  success: '#21D59B',
  warning: '#FF9900',
  info: '#57B8FF',
} as const;

export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24 } as const;

export const fontSize = { small: 12, body: 14, title: 16, large: 24 } as const;

/** The texts of the app. A style of its own starts from one of these: `{ ...text.note, flex: 1 }`. */
export const text = StyleSheet.create({
  /** Labels, times and other texts that matter less. */
  note: { fontSize: fontSize.small, lineHeight: 20, color: color.secondary },
  /** The value beside a `note`. */
  small: { fontSize: fontSize.small, lineHeight: 20, color: color.text },
  body: { fontSize: fontSize.body, lineHeight: 22, color: color.text },
  muted: { fontSize: fontSize.body, lineHeight: 22, color: color.secondary },
  link: { fontSize: fontSize.body, lineHeight: 22, color: color.primary },
  strong: { fontSize: fontSize.body, lineHeight: 22, fontWeight: 'bold', color: color.text },
  title: { fontSize: fontSize.title, lineHeight: 24, fontWeight: 'bold', color: color.text },
} as const);

export const radius = { s: 4, m: 8, l: 16 } as const;

/** The white box with round corners in which a card or a section stands. */
export const { panel } = StyleSheet.create({
  panel: { borderRadius: radius.l, backgroundColor: color.white },
} as const);

/** For what only gets the focus to be read out: a browser would draw a frame around it. */
export const withoutFrame = { outline: 'none' } as ViewStyle;

/** For what answers a long press: a browser would mark a word. */
export const withoutTextSelection = { userSelect: 'none' } as ViewStyle;

/** The colours that a status name stands for, in labels, tags and result texts alike. */
export const statusColor = {
  disabled: color.secondary,
  danger: color.danger,
  success: color.success,
  warning: color.warning,
  info: color.info,
  primary: color.primary,
  lightPrimary: color.info,
} as const;

export type Status = keyof typeof statusColor;
