import { isEqual } from 'es-toolkit';
import { useImperativeHandle, useState, type Ref } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { ScrollView } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { SheetFooter } from '@/components/Sheet/SheetFooter';
import { Toast } from '@/components/Toast/Toast';
import type { SampleStockPlace, ScannedSample } from '@/services/warehousecenter/sampleCirculate';
import { asList } from '@/utils/asList';
import { useSubmit } from '@/utils/useSubmit';

import { countWarning, isCount } from './count';
import { GarmentHead } from './GarmentHead';
import { LendPlace } from './LendPlace';

type Lend = (place: SampleStockPlace, quantity: number) => unknown;

export type LendScanModalHandle = {
  /** Lists where the garment lies. The sheet closes when `lend` is done, and stays after a failure. */
  open: (garment: Lendable, lend: Lend) => void;
};

type Lendable = Pick<
  ScannedSample,
  'imgUrl' | 'sampleCode' | 'colorName' | 'sizeName' | 'shapeName' | 'inventorys'
>;

/** One number for each place. */
type Values = { quantities: (number | '')[] };

const keyOf = ({ id, warehouseId, location, templateTypeId }: SampleStockPlace) =>
  id || [warehouseId, location, templateTypeId].join();

/** From which place pieces of an SKU are lent, and how many. */
export function LendScanModal({ ref }: { ref: Ref<LendScanModalHandle> }) {
  const [isOpen, setOpen] = useState(false);
  const [offer, setOffer] = useState<{ garment: Lendable; lend: Lend }>();
  const [chosen, setChosen] = useState('');
  const form = useForm<Values>();
  const places = asList(offer?.garment.inventorys);

  useImperativeHandle(ref, () => ({
    open: (garment, lend) => {
      const next = asList(garment.inventorys);
      // What was typed for the same places still counts.
      if (!isEqual(next, places)) form.reset({ quantities: next.map(() => 1) });
      setOffer({ garment, lend });
      setOpen(true);
    },
  }));

  const confirm = useSubmit(async () => {
    const index = places.findIndex((place) => keyOf(place) === chosen);
    const place = places.at(index);
    const quantity = form.getValues('quantities')?.[index];
    if (index < 0 || !place) return Toast.warn('请选择借出仓库/货位');
    if (!isCount(quantity)) return Toast.warn(countWarning);
    if (quantity > (place.availableQuantity ?? Infinity)) return Toast.fail('借出数量超出库存数量');
    await offer?.lend(place, quantity);
    setOpen(false);
  });

  return (
    <BottomSheetModal title="选择借出仓库/货位" visible={isOpen} onClose={setOpen}>
      {offer && <GarmentHead {...offer.garment} />}
      <FormProvider {...form}>
        <ScrollView keyboardShouldPersistTaps="handled" style={{ maxHeight: 300 }}>
          {places.length === 0 && <Empty />}
          {places.map((place, index) => (
            <LendPlace
              key={keyOf(place)}
              place={place}
              name={`quantities.${index}`}
              isChosen={keyOf(place) === chosen}
              onChoose={() => setChosen(keyOf(place))}
            />
          ))}
        </ScrollView>
      </FormProvider>
      <SheetFooter
        cancelText="取消"
        onCancel={() => setOpen(false)}
        confirmText="确定"
        confirmIcon="a-tongyongaHduigou"
        onConfirm={confirm}
      />
    </BottomSheetModal>
  );
}
