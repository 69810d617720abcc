import { xor } from 'es-toolkit';
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { MultipleBar } from '@/components/BaseList/MultipleBar';
import { VirtualList } from '@/components/BaseList/VirtualList';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { CustomTabView } from '@/components/Layout/CustomTabView';
import { IsAboveBar } from '@/components/Layout/PageFooter';
import { FixedHeightPopUp } from '@/components/Sheet/FixedHeightPopUp';
import { Tabs } from '@/components/stickTabsDetailPage/Tabs';
import { color, space } from '@/components/theme';
import {
  getSampleCirculateLogBySkuCode,
  type SampleCirculateRecord,
} from '@/services/warehousecenter/sampleCirculate';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { byRecord } from './byRecord';
import { RecordCard } from './RecordCard';
import { openBatchForm } from './sampleCirculateStore';
import { ITab, RETURNED, type Tab } from './states';
import { useHeldActions } from './useHeldActions';

export type LendReturnRecordModalHandle = {
  open: (garment: Pick<SampleCirculateRecord, 'skuCode'>) => void;
};

type Props = {
  ref: Ref<LendReturnRecordModalHandle>;
  /** A piece has come back or gone to somebody else. */
  onChange: () => unknown;
  /** Has to close the sheets below this one, because the batch form opens next. */
  onLeave: () => void;
};

/** Who has or had the pieces of an SKU. */
export function LendReturnRecordModal({ ref, onChange, onLeave }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [skuCode, setSkuCode] = useState('');
  const load = useLoad(getSampleCirculateLogBySkuCode, skuCode ? { skuCode } : null, {
    refreshOnReturn: true,
  });
  useImperativeHandle(ref, () => ({
    open: (garment) => {
      if (garment.skuCode === skuCode) void load.reload();
      setSkuCode(garment.skuCode);
      setOpen(true);
    },
  }));

  const records = asList(load.data);
  const out = records.filter(({ status }) => status !== RETURNED);
  const back = records.filter(({ status }) => status === RETURNED);
  const [index, setIndex] = useState(0);
  const tabs = [
    { key: 'out', title: `待归还${out.length}`, records: out },
    { key: 'back', title: `已归还${back.length}`, records: back },
  ];

  const [isSelecting, setSelecting] = useState(false);
  const [ticked, setTicked] = useState<string[]>([]);
  // Taken from the present records: a piece that was ticked may have come back since.
  const selection = out.filter(({ id }) => ticked.includes(id));
  const toggle = ({ id }: SampleCirculateRecord) => setTicked((known) => xor(known, [id]));

  const toggleSelecting = () => setSelecting((is) => !is);

  const actions = useHeldActions<SampleCirculateRecord>({
    ...byRecord,
    onDone: (known) => {
      load.correct((all) => all.map((record) => (record.id === known.id ? known : record)));
      return Promise.all([load.reload(), onChange()]);
    },
  });
  const inBatch = (label: string, currentTab: Tab) => ({
    label,
    open: (batch: SampleCirculateRecord[]) => {
      setOpen(false);
      onLeave();
      openBatchForm({ currentTab, batch });
    },
  });

  return (
    <>
      <FixedHeightPopUp title="借还记录" visible={isOpen} closeModal={setOpen}>
        <Loaded load={load}>
          {() => (
            <CustomTabView
              navigationState={{ index, routes: tabs }}
              onIndexChange={setIndex}
              renderTabBar={({ jumpTo }) => (
                <Tabs data={tabs} activeIndex={index} onPress={jumpTo} />
              )}
              renderScene={({ route }) =>
                route.records.length === 0 ? (
                  <Empty />
                ) : (
                  <View style={styles.ground}>
                    <VirtualList
                      data={route.records}
                      keyExtractor={({ id }) => id}
                      contentContainerStyle={styles.list}
                      renderItem={({ item }) => (
                        <RecordCard
                          record={item}
                          actions={route.key === 'out' ? actions : null}
                          isSelecting={isSelecting}
                          isSelected={ticked.includes(item.id)}
                          onToggle={toggle}
                          onLongPress={toggleSelecting}
                        />
                      )}
                    />
                    {isSelecting && route.key === 'out' && (
                      <IsAboveBar value>
                        <MultipleBar<SampleCirculateRecord>
                          isAllSelected={selection.length === out.length}
                          onSelectAll={() => setTicked(out.map(({ id }) => id))}
                          onSelectNone={() => {
                            setTicked([]);
                            setSelecting(false);
                          }}
                          onCancel={() => setSelecting(false)}
                          buttons={[inBatch('转借', ITab.SUBTENANCY), inBatch('归还', ITab.RETURN)]}
                          onRun={(operation) => 'open' in operation && operation.open(selection)}
                        />
                      </IsAboveBar>
                    )}
                  </View>
                )
              }
            />
          )}
        </Loaded>
      </FixedHeightPopUp>
      {actions.sheet}
    </>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: color.background },
  list: { padding: space.m, paddingBottom: space.xs },
});
