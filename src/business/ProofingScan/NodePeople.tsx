import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/Avatar/Avatar';
import { color, space, text } from '@/components/theme';
import type { NodeDetailDto } from '@/services/developecenter/proofingOrder';

import { namesOf } from './nodeRules';

/** Who works on a node: at most two pictures, and everybody's name once. */
export function NodePeople({ node }: { node: NodeDetailDto }) {
  const { skuDtos, multiParticipation, imgUrl } = node;
  const names = [...new Set(namesOf(node))];
  if (names.length === 0) return null;
  const pictures = skuDtos?.length ? skuDtos.slice(0, 2).map((sku) => sku.imgUrl) : [imgUrl];
  const joined = names.join(',');
  return (
    <View style={styles.strip}>
      {pictures.map((url, index) => (
        <Avatar key={index} url={url} size={20} />
      ))}
      <Text numberOfLines={1} ellipsizeMode="head" style={styles.names}>
        {multiParticipation ? `${joined}等${names.length}人` : joined}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    flexShrink: 1,
    maxWidth: 150,
    paddingLeft: space.s,
    borderLeftWidth: 1,
    borderLeftColor: color.faint,
  },
  names: { ...text.note, flexShrink: 1 },
});
