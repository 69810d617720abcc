import { Fragment, isValidElement, type ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { space, text } from '@/components/theme';

import { CardLayout, type CardLayoutProps } from './CardLayout';

export type SystemInfoItem<Row> = {
  /** The label. */
  name: string;
  key?: keyof Row & string;
  /** Makes the value from the whole record. */
  renderValue?: (row: Row) => ReactNode;
  renderValueStyle?: StyleProp<ViewStyle>;
  /** Draws the whole row in place of label and value. */
  render?: (row: Row) => ReactNode;
};

type Props<Row> = Omit<CardLayoutProps, 'children'> & {
  infoList: SystemInfoItem<Row>[];
  /** Without a record every value is "-". */
  infoData?: Row | null;
  /** Two to a line, each label above its value. */
  isGrid?: boolean;
  contentCustomStyle?: StyleProp<ViewStyle>;
  itemCustomStyle?: StyleProp<ViewStyle>;
  itemKeyCustomStyle?: StyleProp<TextStyle>;
  itemValueCustomStyle?: StyleProp<ViewStyle>;
};

/** The fields of one record, label and value. */
export function SystemInfo<Row extends object>({
  infoList,
  infoData,
  isGrid = false,
  contentCustomStyle,
  itemCustomStyle,
  itemKeyCustomStyle,
  itemValueCustomStyle,
  ...card
}: Props<Row>) {
  return (
    <CardLayout {...card}>
      <View style={[styles.content, isGrid && styles.grid, contentCustomStyle]}>
        {infoList.map((item) => {
          if (item.render && infoData) {
            return <Fragment key={item.name}>{item.render(infoData)}</Fragment>;
          }
          const content = valueOf(item, infoData);
          const value = isValidElement(content) ? (
            <View style={styles.element}>{content}</View>
          ) : (
            <Text selectable style={text.small}>
              {content}
            </Text>
          );
          return (
            <View
              key={item.name}
              style={[isGrid ? styles.cell : styles.row, itemCustomStyle, item.renderValueStyle]}
            >
              <Text style={[text.note, !isGrid && styles.label, itemKeyCustomStyle]}>
                {item.name}
              </Text>
              {isGrid && !itemValueCustomStyle ? (
                value
              ) : (
                <View style={[!isGrid && styles.value, itemValueCustomStyle]}>{value}</View>
              )}
            </View>
          );
        })}
      </View>
    </CardLayout>
  );
}

function valueOf<Row>({ key, renderValue }: SystemInfoItem<Row>, row?: Row | null): ReactNode {
  if (!row) return '-';
  const value = renderValue ? renderValue(row) : key && (row[key] as ReactNode);
  return value || value === 0 ? value : '-';
}

const styles = StyleSheet.create({
  content: { rowGap: space.s, paddingHorizontal: space.m, paddingBottom: space.m },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', paddingRight: space.s },
  row: { flexDirection: 'row' },
  // The two share the width in proportion: on a phone 375 wide the labels get exactly 80.
  label: { flexGrow: 1, flexShrink: 1, flexBasis: 80 },
  value: { flexGrow: 1, flexShrink: 1, flexBasis: 247 },
  // Some elements, such as a `StatusWrapper`, are lower than a line of text, and stand in the middle of it.
  element: { minHeight: text.small.lineHeight, justifyContent: 'center' },
});
