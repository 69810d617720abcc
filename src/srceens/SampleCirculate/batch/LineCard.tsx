import { StyleSheet, Text, View } from 'react-native';

import { CountBadge } from '@/business/SampleGarment/CountBadge';
import { GarmentPicture } from '@/business/SampleGarment/GarmentPicture';
import { ITab, UNIQUE_PIECE, type Tab } from '@/business/SampleGarment/states';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { ArrowsNumber } from '@/components/Form/ArrowsNumber';
import { Icon } from '@/components/Icon/Icon';
import { Fact } from '@/components/Text/Fact';
import { color, space, text } from '@/components/theme';
import { formatText } from '@/utils/format';
import { skuText } from '@/utils/text';

import type { CirculationLine } from './circulationLines';

type Props = {
  line: CirculationLine;
  tab: Tab;
  /** The field with the number of pieces. */
  name: string;
  onRemove: (key: string) => void;
  /** Asks for another place to return the garments to. */
  onPlacePress: (key: string) => void;
};

export function LineCard({ line, tab, name, onRemove, onPlacePress }: Props) {
  const { key, sampleCode, circulateType, count, isFixed } = line;
  const garment = `${formatText(sampleCode)} ${skuText(line)}`;
  const [label, value] = amountOf(line, tab);
  return (
    <View style={styles.card}>
      <GarmentPicture url={line.imgUrl} size={80} type={line.templateTypeName} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.code}>
            {formatText(sampleCode)}
          </Text>
          <SmallPressable role="button" aria-label={`移除${garment}`} onPress={() => onRemove(key)}>
            <Icon name="a-shidia1qingchu" size={16} color={color.remove} />
          </SmallPressable>
        </View>
        <Text numberOfLines={1} style={text.small}>
          {skuText(line)}
        </Text>
        <Whereabouts line={line} tab={tab} onPlacePress={() => onPlacePress(key)} />
        <View style={styles.row}>
          <Fact label={label} value={value} numberOfLines={1} style={styles.amount} />
          {circulateType === UNIQUE_PIECE || isFixed ? (
            <CountBadge count={Number(count)} />
          ) : (
            <ArrowsNumber name={name} title={garment} />
          )}
        </View>
      </View>
    </View>
  );
}

type WhereaboutsProps = { line: CirculationLine; tab: Tab; onPlacePress: () => void };

/** Where the garments come from or go to. */
function Whereabouts({ line, tab, onPlacePress }: WhereaboutsProps) {
  const place = `${formatText(line.warehouseName)}/${formatText(line.location)}`;
  if (tab === ITab.LEND) return <Fact label="仓库/货位:" value={place} numberOfLines={1} />;
  // In full: the names of two suppliers may differ at their ends.
  const holder = <Fact label="持有人:" value={line.lengUserName} />;
  if (tab === ITab.SUBTENANCY) return holder;
  return (
    <>
      {holder}
      <SmallPressable role="button" hitSlop={space.s} onPress={onPlacePress} style={styles.row}>
        <Fact label="归还仓位:" value={place} numberOfLines={1} style={styles.place} />
        <Icon name="youlayou" size={16} color={color.secondary} />
      </SmallPressable>
    </>
  );
}

function amountOf(line: CirculationLine, tab: Tab): [label: string, value: string | number] {
  if (tab === ITab.LEND) return ['库存数量:', line.availableQuantity ?? 0];
  if (tab === ITab.RETURN) return ['待还数量:', line.quantity ?? 0];
  if (line.circulateType === UNIQUE_PIECE) return ['唯一码:', line.uniqueCode ?? ''];
  return ['持有数量:', line.quantity ?? 0];
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: space.s,
    padding: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
    backgroundColor: color.white,
  },
  texts: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  code: { ...text.strong, flex: 1 },
  place: { flexShrink: 1 },
  amount: { flex: 1 },
});
