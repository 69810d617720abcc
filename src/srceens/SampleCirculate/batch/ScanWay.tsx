import { useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { LendScanModal, type LendScanModalHandle } from '@/business/SampleGarment/LendScanModal';
import { ITab, type Tab } from '@/business/SampleGarment/states';
import { Pressable } from '@/components/Button/Pressable';
import { RunningLabel } from '@/components/Button/RunningLabel';
import { Icon, WebIcon } from '@/components/Icon/Icon';
import { ScanModal, type ScanModalHandle } from '@/components/ScanModal/ScanModal';
import type { SelectItemHandle } from '@/components/SelectItem/SelectItemWrapper';
import { Toast } from '@/components/Toast/Toast';
import { color, radius, space, text } from '@/components/theme';
import {
  getSampleCirculateByBarCode,
  postSampleCirculateGetSelectLengPaged,
} from '@/services/warehousecenter/sampleCirculate';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';
import { sideBySide, useSubmit } from '@/utils/useSubmit';

import { kinds, type BatchValues } from './batchForm';
import { addUnit, countOf, lineOf, type CirculationUnit } from './circulationLines';
import { SamplePicker } from './SamplePicker';
import { SubtenancyModal, type SubtenancyModalHandle } from './SubtenancyModal';

type Props = {
  tab: Tab;
  /** Gets the key of the line that garments were added to, or were in already. */
  onAdd: (key: string) => void;
};

/** Adds garments to a tab: by the code on their label, or out of a list. */
export function ScanWay({ tab, onAdd }: Props) {
  const { getValues, setValue } = useFormContext<BatchValues>();
  const scanner = useRef<ScanModalHandle>(null);
  const picker = useRef<SelectItemHandle>(null);
  const places = useRef<LendScanModalHandle>(null);
  const holders = useRef<SubtenancyModalHandle>(null);

  const add = (units: CirculationUnit[], count?: number) => {
    const field = `${kinds[tab].name}.lines` as const;
    const before = getValues(field);
    const lines = units.reduce((all, unit) => addUnit(all, unit, tab, { count }), before);
    setValue(field, lines);
    if (countOf(lines) === countOf(before)) Toast.info('样衣已在明细中');
    onAdd(lineOf(lines, units[0], tab)!.key);
  };

  const findStock = async (barCode: string) => {
    const garment = dataOf(await getSampleCirculateByBarCode({ barCode }));
    const [place] = asList(garment?.inventorys);
    if (!garment || !place) {
      Toast.info('暂无仓库');
    } else if (garment.uniqueCode) {
      add([{ ...garment, ...place, availableQuantity: 1 }]);
    } else {
      places.current?.open({
        garment,
        sources: asList(garment.inventorys),
        take: (chosen, quantity) => add([{ ...garment, ...chosen }], quantity),
      });
    }
  };
  const findHoldings = async (skuCode: string) => {
    const page = dataOf(await postSampleCirculateGetSelectLengPaged({ skuCode, pageSize: 1000 }));
    const holdings = asList(page?.items);
    if (holdings.length === 0) {
      Toast.info('暂无借出人');
    } else if (tab === ITab.RETURN) {
      add(holdings);
    } else {
      holders.current?.open({
        garment: holdings[0],
        sources: holdings,
        take: (holding, quantity) => add([holding], quantity),
      });
    }
  };
  // The next label can be read while the platform still looks for the last one.
  const find = useSubmit(async (code: string) => {
    if (code) await (tab === ITab.LEND ? findStock(code) : findHoldings(code));
  }, sideBySide);

  return (
    <View style={styles.foot}>
      <View style={styles.row}>
        <Pressable role="button" onPress={() => scanner.current?.open()} style={styles.scan}>
          <RunningLabel isRunning={find.isRunning} color={color.primary}>
            <Icon name="saoma" size={16} color={color.primary} style={styles.icon} />
            <Text style={text.link}>扫码添加</Text>
          </RunningLabel>
        </Pressable>
        <View style={styles.line} />
        <Pressable
          role="button"
          aria-label="选择样衣"
          onPress={() => picker.current?.show()}
          style={styles.pick}
        >
          <WebIcon name="ICON" size={17} color="#9aa1ba" />
        </Pressable>
      </View>
      <ScanModal ref={scanner} onSuccessBack={find} />
      <SamplePicker key={tab} sheet={picker} tab={tab} onPick={add} />
      <LendScanModal ref={places} />
      <SubtenancyModal ref={holders} />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    marginHorizontal: space.m,
    marginBottom: space.s,
    padding: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    borderRadius: radius.m,
    backgroundColor: color.primaryTint,
  },
  scan: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
  },
  icon: { marginRight: space.xs },
  line: { width: 1, height: 16, backgroundColor: color.faint },
  pick: { alignItems: 'center', justifyContent: 'center', width: 48, height: 44 },
});
