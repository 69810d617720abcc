import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';

import type { RowProps } from './ListRow';

type Props<Row> = {
  row: RowProps<Row>;
  title: string | null | undefined;
  /** The state of the row. It opens the sheet of what can be done with it. */
  children: ReactNode;
};

/** The first line of a card whose row can be selected and has operations. */
export function RowHeader<Row>({ row, title, children }: Props<Row>) {
  const { listItem, useMultiple: isSelecting, isSelect, changeCheckStatus, showOperations } = row;
  const name = title || '-';
  return (
    <View style={styles.line}>
      {isSelecting && (
        <Checkbox
          value={isSelect}
          aria-label={name}
          onChange={() => changeCheckStatus(listItem)}
          isRound
        />
      )}
      <Text numberOfLines={1} style={styles.title}>
        {name}
      </Text>
      <SmallPressable role="button" onPress={() => showOperations(listItem)} style={styles.state}>
        {children}
        <Icon
          name="gengduo-shu"
          aria-hidden={false}
          aria-label="更多操作"
          color={color.secondary}
        />
      </SmallPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { ...text.strong, flex: 1 },
  state: { flexDirection: 'row', alignItems: 'center' },
});
