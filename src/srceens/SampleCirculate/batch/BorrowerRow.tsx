import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/Avatar/Avatar';
import { Fact } from '@/components/Text/Fact';
import { Checkbox } from '@/components/TextInput/Checkbox';
import { color, space, text } from '@/components/theme';
import { formatText } from '@/utils/format';

import type { Borrower } from './borrowers';

type Props = { person: Borrower; isChecked: boolean };

export function BorrowerRow({ person: { name, portrait, facts }, isChecked }: Props) {
  return (
    <View style={styles.row}>
      <Checkbox
        value={isChecked}
        imageSource={require('../../../../assets/checkbox_icon.png')}
        uncheckedStyle={styles.round}
      />
      {portrait !== undefined && <Avatar url={portrait} size={40} />}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={text.strong}>
          {formatText(name)}
        </Text>
        <View style={styles.facts}>
          {facts.map(([label, value]) => (
            <Fact key={label} label={label} value={value} numberOfLines={1} style={styles.fact} />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginHorizontal: space.m,
    paddingVertical: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  round: { borderRadius: 8 },
  texts: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap' },
  fact: { width: '50%', paddingRight: space.s },
});
