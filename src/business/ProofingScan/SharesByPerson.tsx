import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/Avatar/Avatar';
import { color, fontSize, radius, space, text } from '@/components/theme';
import type { SkuTaskDto } from '@/services/developecenter/proofingOrder';

import type { PersonShares } from './shares';

type Props = {
  people: PersonShares[];
  userId: string | undefined;
  /** The title above the SKUs that nobody has claimed yet. */
  nobody: string;
  children: (share: SkuTaskDto) => ReactNode;
};

/** The SKUs of a shared node, below the person who makes them. */
export function SharesByPerson({ people, userId, nobody, children }: Props) {
  return people.map(({ chargePersonId, chargePersonName, imgUrl, shares }) => (
    <View key={chargePersonId ?? ''} style={styles.person}>
      <View style={styles.head}>
        <Avatar url={imgUrl} size={32} />
        <Text numberOfLines={1} style={styles.name}>
          {chargePersonName || nobody}
        </Text>
        {Boolean(userId) && chargePersonId === userId && <Text style={styles.me}>我</Text>}
      </View>
      {shares.map(children)}
    </View>
  ));
}

const styles = StyleSheet.create({
  person: { gap: space.s, marginBottom: space.l },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flexShrink: 1 },
  me: {
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
    overflow: 'hidden',
    fontSize: fontSize.small,
    lineHeight: 18,
    color: color.white,
    backgroundColor: color.primary,
  },
});
