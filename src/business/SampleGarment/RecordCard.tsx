import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { TouchArea } from '@/components/Button/TouchArea';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { panel, space, text, withoutTextSelection } from '@/components/theme';
import type { SampleCirculateRecord } from '@/services/warehousecenter/sampleCirculate';
import { formatDate, formatText } from '@/utils/format';
import { skuText } from '@/utils/text';

import { GarmentPicture } from './GarmentPicture';
import { circulationStates, LENT } from './states';

/** Among the records of one SKU, a piece that is out simply is lent. */
const states = circulationStates.map((state) =>
  state.value === LENT ? { ...state, label: '已借出' } : state,
);

type Actions = Record<'takeOver' | 'bringBack', (record: SampleCirculateRecord) => unknown>;

type Props = {
  record: SampleCirculateRecord;
  /** What can be done with the piece. Null once it is back. */
  actions: Actions | null;
  isSelecting: boolean;
  isSelected: boolean;
  onToggle: (record: SampleCirculateRecord) => void;
  onLongPress: () => void;
};

function Card({ record, actions, isSelecting, isSelected, onToggle, onLongPress }: Props) {
  const place = `${formatText(record.warehouseName)}/${formatText(record.location)}`;
  const isChoice = isSelecting && actions !== null;
  return (
    <TouchArea
      onLongPress={actions ? onLongPress : undefined}
      style={[styles.card, withoutTextSelection]}
    >
      <View style={styles.row}>
        {isChoice && (
          <Checkbox
            value={isSelected}
            aria-label={formatText(record.sampleCode)}
            onChange={() => onToggle(record)}
            isRound
          />
        )}
        <Text numberOfLines={1} style={styles.code}>
          {formatText(record.sampleCode)}
        </Text>
        <StatusWrapper value={record.status} options={states} />
      </View>
      <View style={styles.body}>
        <GarmentPicture url={record.imgUrl} size={80} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={text.small}>
            {skuText(record)}
          </Text>
          <Fact label="借出仓位: " value={place} numberOfLines={1} />
          <Fact label="借出时间: " value={formatDate(record.lengTime)} numberOfLines={1} />
          <Fact label="借样衣人: " value={record.lengUserName} numberOfLines={1} />
        </View>
      </View>
      {actions && !isSelecting && (
        <View style={styles.buttons}>
          <ButtonWrapper type="default" onPress={() => actions.takeOver(record)}>
            转借
          </ButtonWrapper>
          <ButtonWrapper onPress={() => actions.bringBack(record)}>归还</ButtonWrapper>
        </View>
      )}
    </TouchArea>
  );
}

/** An SKU can have hundreds: only those are drawn again that a tap has changed. */
export const RecordCard = memo(Card);

const styles = StyleSheet.create({
  card: { ...panel, gap: space.s, marginBottom: space.s, padding: space.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  code: { ...text.strong, flex: 1 },
  body: { flexDirection: 'row', gap: space.m },
  texts: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.m },
});
