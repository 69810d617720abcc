import { StyleSheet, Text, View } from 'react-native';

import type { FilterDefinition } from '@/components/BaseList/query';
import type { RowProps } from '@/components/BaseList/ListRow';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { BaseImage } from '@/components/Image/BaseImage';
import { StatusWrapper, type StatusOption } from '@/components/Status/StatusWrapper';
import { color, fontSize, radius, space } from '@/components/theme';
import type { ProofingOrderListItem } from '@/services/developecenter/proofingOrder';
import { formatDate } from '@/utils/format';

export const auditStates: StatusOption<number>[] = [
  { value: 0, label: '未审核', status: 'warning', icon: 'tixing' },
  { value: 2, label: '审核中', status: 'primary', icon: 'deng' },
  { value: 3, label: '已审核', status: 'success', icon: 'dui' },
  { value: 4, label: '已拒绝', status: 'danger', icon: 'a-shidia0shanchu' },
  { value: 7, label: '已作废', status: 'disabled', icon: 'a-shidia0shanchu' },
];

export const filterData: FilterDefinition[] = [
  {
    type: 'select',
    key: 'auditState',
    title: '单据状态',
    fieldType: 'integer',
    showBar: true,
    data: auditStates,
  },
  {
    type: 'select',
    key: 'templateType',
    title: '样板类型',
    fieldType: 'string',
    showBar: true,
    data: ['初样', '复样', '产前样', '销售样'].map((label) => ({ label, value: label })),
  },
  {
    type: 'dateRange',
    key: 'creationTime',
    title: '创建时间',
    fieldType: 'datetime',
    operator: 'between',
  },
];

type Order = ProofingOrderListItem;

/** A row of proofing orders, as the lists of the kit page draw it. */
export function ProofingCard({
  listItem,
  useMultiple,
  isSelect,
  changeCheckStatus,
}: Partial<RowProps<Order>> & { listItem: Order }) {
  const { imgUrl, proofingCode, templateType, sampleCode, sampleName, designer } = listItem;
  return (
    <View testID="row" style={styles.card}>
      {useMultiple && (
        <Checkbox
          value={isSelect ?? false}
          aria-label={proofingCode}
          onChange={() => changeCheckStatus?.(listItem)}
        />
      )}
      <BaseImage url={imgUrl} width={96} height={96} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.code}>
            {proofingCode}
          </Text>
          <StatusWrapper value={listItem.auditState} options={auditStates} />
        </View>
        <Text numberOfLines={1} style={styles.name}>
          [{sampleCode}]{sampleName}
        </Text>
        <Text numberOfLines={1} style={styles.secondary}>
          {templateType} · {designer} · {formatDate(listItem.creationTime, 'YYYY-MM-DD')}
        </Text>
        <Text style={styles.progress}>{listItem.proofingStateValue}</Text>
      </View>
    </View>
  );
}

/** The same order as a tile of two columns. */
export function ProofingTile({ listItem }: { listItem: Order }) {
  return (
    <View testID="row" style={styles.tile}>
      <BaseImage url={listItem.imgUrl} width={170} height={170} style={styles.tilePicture} />
      <Text numberOfLines={1} style={styles.code}>
        {listItem.sampleName}
      </Text>
      <Text numberOfLines={1} style={styles.secondary}>
        {listItem.sampleCode}
      </Text>
      <StatusWrapper value={listItem.auditState} options={auditStates} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  picture: {
    width: 96,
    height: 96,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: color.border,
  },
  texts: { flex: 1, gap: space.s },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  code: { flexShrink: 1, fontSize: fontSize.body, fontWeight: 'bold', color: color.text },
  name: { fontSize: fontSize.body, color: color.text },
  secondary: { fontSize: fontSize.small, color: color.secondary },
  progress: {
    alignSelf: 'flex-start',
    paddingHorizontal: space.s,
    borderRadius: radius.s,
    fontSize: fontSize.small,
    lineHeight: 20,
    color: color.primary,
    backgroundColor: color.primaryTint,
  },
  tile: { gap: space.s, padding: space.s, borderRadius: radius.m, backgroundColor: color.white },
  tilePicture: { width: '100%', height: 170, borderRadius: radius.m },
});
