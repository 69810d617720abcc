import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Empty } from '@/components/Empty/Empty';
import { Icon, WebIcon } from '@/components/Icon/Icon';
import { Loaded } from '@/components/Empty/Loaded';
import { color, fontSize, panel, space, text } from '@/components/theme';
import {
  getProofingOrderIdNuclearPriceList,
  getProofingOrderNuclearPriceListIdAndNameLinkId,
  type PriceCheckSheetOption,
} from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { ChangeCheckPrice } from './ChangeCheckPrice';
import { Material } from './Material';
import { OtherFee } from './OtherFee';
import { Summary } from './Summary';
import { Technology } from './Technology';

/** What the sample costs, by material, technique and other fees. An order can have several sheets. */
export function PriceCheck({ proofingOrderId }: { proofingOrderId: string }) {
  const load = useLoad(
    getProofingOrderNuclearPriceListIdAndNameLinkId,
    proofingOrderId ? { linkId: proofingOrderId } : null,
  );
  return (
    <Loaded load={load}>
      {(found) => {
        const sheets = asList(found);
        return sheets.length > 0 ? <Sheets sheets={sheets} /> : <Empty />;
      }}
    </Loaded>
  );
}

function Sheets({ sheets }: { sheets: PriceCheckSheetOption[] }) {
  const [current, setCurrent] = useState(sheets.find(({ isDefault }) => isDefault) ?? sheets[0]);
  const [isChoosing, setChoosing] = useState(false);
  const load = useLoad(getProofingOrderIdNuclearPriceList, current.id ? { id: current.id } : null);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <View style={styles.head}>
          <View style={styles.badge}>
            <WebIcon name="a-tongyongaOyemian" size={16} color={color.white} />
          </View>
          <Text role="heading" numberOfLines={2} style={styles.name}>
            {current.name}
          </Text>
          {sheets.length > 1 && (
            <Pressable role="button" onPress={() => setChoosing(true)} style={styles.link}>
              <Text style={text.note}>共{sheets.length}份</Text>
              <Icon name="youlayou" size={16} color={color.secondary} />
            </Pressable>
          )}
        </View>
        {load.data !== undefined && <Summary data={load.data ?? {}} />}
      </View>
      <Loaded load={load}>
        {(sheet) => (
          <>
            <Material data={sheet ?? {}} />
            <Technology data={sheet ?? {}} />
            <OtherFee data={sheet ?? {}} />
          </>
        )}
      </Loaded>
      <ChangeCheckPrice
        open={isChoosing}
        sheets={sheets}
        current={current}
        onChange={(sheet) => {
          setCurrent(sheet);
          setChoosing(false);
        }}
        close={() => setChoosing(false)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.m, paddingHorizontal: space.m, paddingBottom: space.xl },
  card: { ...panel, paddingHorizontal: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 48 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: color.primary,
  },
  name: { flex: 1, fontSize: fontSize.body, fontWeight: 'bold', color: color.primary },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 48, paddingLeft: space.m },
});
