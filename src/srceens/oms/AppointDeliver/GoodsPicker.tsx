import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VirtualList } from '@/components/BaseList/VirtualList';
import { Pressable } from '@/components/Button/Pressable';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { PageLayer } from '@/components/Layout/PageLayer';
import { SheetFrame } from '@/components/Sheet/SheetFrame';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, space } from '@/components/theme';
import {
  postScheduledReleaseFetchGoodsInfo,
  type ReleasableGoods,
} from '@/services/oms/scheduledRelease';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { keyOfGoods, offerBeside, type GoodsToBook } from './appointForm';
import { GoodsQuantities } from './GoodsQuantities';
import { OfferedGoods } from './OfferedGoods';

type Question = { deliverGoodsType: number; customerCode: string };

type Props = {
  /** Whose goods are offered, and how. The sheet is open for as long as there is a question. */
  question: Question | null;
  /** The goods that the appointment has already. */
  chosen: GoodsToBook[];
  onClose: () => void;
  onAdd: (goods: GoodsToBook) => void;
};

/** Picks goods for an appointment, and then how many of them in each colour and size. */
export function GoodsPicker({ question, chosen, onClose, onAdd }: Props) {
  const [goods, setGoods] = useState<ReleasableGoods | null>(null);
  return (
    <>
      <SheetFrame title="选择商品" isFixed visible={question !== null} onClose={onClose}>
        {question && (
          <Offer
            question={question}
            chosen={chosen}
            onPick={(picked) => {
              onClose();
              setGoods(picked);
            }}
          />
        )}
      </SheetFrame>
      <PageLayer label="商品详情" visible={goods !== null} onClose={() => setGoods(null)}>
        {(close) =>
          goods && (
            <GoodsQuantities
              goods={goods}
              onClose={close}
              onConfirm={(skuInfos) => {
                onAdd({ ...goods, skuInfos });
                close();
              }}
            />
          )
        }
      </PageLayer>
    </>
  );
}

type OfferProps = {
  question: Question;
  chosen: GoodsToBook[];
  onPick: (goods: ReleasableGoods) => void;
};

function Offer({ question, chosen, onPick }: OfferProps) {
  const offered = useLoad(postScheduledReleaseFetchGoodsInfo, question);
  const [searched, setSearched] = useState('');
  return (
    <>
      <NewTextInput
        value={searched}
        onChangeText={setSearched}
        aria-label="搜索商品"
        placeholder="商品名称/编码/客户名称"
        autoCapitalize="none"
        autoCorrect={false}
        left={<NewTextInput.LeftIcon name="sousuo" />}
        containerStyle={styles.search}
        style={styles.input}
      />
      <Loaded load={offered}>
        {(reply) => {
          const wanted = searched.toLowerCase();
          const found = offerBeside(chosen, asList(reply)).filter((goods) =>
            [goods.customerCode, goods.productCode, goods.productName].some((text) =>
              text?.toLowerCase().includes(wanted),
            ),
          );
          if (found.length === 0) return <Empty />;
          return (
            <VirtualList
              data={found}
              keyExtractor={keyOfGoods}
              keyboardShouldPersistTaps="handled"
              renderItem={({ item }) => (
                <Pressable role="link" onPress={() => onPick(item)} style={styles.row}>
                  <OfferedGoods goods={item} />
                </Pressable>
              )}
            />
          );
        }}
      </Loaded>
      <View style={styles.foot} />
    </>
  );
}

const styles = StyleSheet.create({
  search: {
    flexGrow: 0,
    flexShrink: 0,
    marginHorizontal: space.m,
    marginBottom: space.s,
    backgroundColor: color.background,
  },
  input: { height: 40, backgroundColor: color.background },
  row: {
    marginHorizontal: space.m,
    paddingVertical: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  foot: { height: space.s },
});
