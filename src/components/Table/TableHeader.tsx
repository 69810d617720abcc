import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { color, fontSize, space } from '@/components/theme';

import { placeOf, widthOf, type BorderStyle, type ColumnDefinition, type Section } from './columns';
import { TableSection } from './TableSection';
import { TextBox } from './TextBox';

type Look = { borderStyle: BorderStyle; headerStyle?: StyleProp<ViewStyle> };

/** The titles of the columns, each group's title above those of its columns. */
export function TableHeader<Row>({ sections, ...look }: Look & { sections: Section<Row>[] }) {
  const { borderColor, borderWidth } = look.borderStyle;
  return (
    <View
      role="row"
      style={[styles.header, { borderColor, borderBottomWidth: borderWidth }, look.headerStyle]}
    >
      {sections.map(({ edge, width, columns }, place) => (
        <TableSection key={place} edge={edge} width={width}>
          {columns.map((column, position) => (
            <Title key={position} column={column} {...look} />
          ))}
        </TableSection>
      ))}
    </View>
  );
}

function Title<Row>({ column, ...look }: Look & { column: ColumnDefinition<Row> }) {
  const { borderColor, borderWidth } = look.borderStyle;
  const place = placeOf(widthOf([column]));
  const title = (
    <TextBox
      role="columnheader"
      style={[styles.title, { borderColor }, !column.children && place, look.headerStyle]}
      textStyle={styles.text}
    >
      {column.title}
    </TextBox>
  );
  if (!column.children) return title;
  return (
    <View style={place}>
      {title}
      <View style={[styles.children, { borderColor, borderTopWidth: borderWidth }]}>
        {column.children.map((child, position) => (
          <Title key={position} column={child} {...look} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', backgroundColor: color.background },
  title: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 36,
    padding: space.s,
    borderRightWidth: 1,
    backgroundColor: color.background,
  },
  text: {
    fontSize: fontSize.small,
    lineHeight: 16,
    fontWeight: 'bold',
    color: color.secondary,
    textAlign: 'center',
  },
  children: { flexDirection: 'row', flexGrow: 1 },
});
