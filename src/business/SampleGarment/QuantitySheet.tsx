import { isEqual } from 'es-toolkit';
import { useImperativeHandle, useRef, useState, type ComponentProps, type Ref } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';

import { EmptyCompact } from '@/components/Empty/Empty';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import type { ModalHandle } from '@/components/Sheet/ModalLayer';
import { SheetFooter } from '@/components/Sheet/SheetFooter';
import { Toast } from '@/components/Toast/Toast';
import { useSubmit } from '@/utils/useSubmit';

import { countWarning, isCount } from './count';
import { GarmentHead } from './GarmentHead';
import { QuantityChoice, type Choice } from './QuantityChoice';

type Offer<Source> = {
  garment: ComponentProps<typeof GarmentHead>;
  sources: Source[];
  /** The sheet closes when this is done, and stays after a failure. */
  take: (source: Source, quantity: number) => unknown;
};

export type QuantitySheetHandle<Source> = { open: (offer: Offer<Source>) => void };

type Props<Source> = {
  ref: Ref<QuantitySheetHandle<Source>>;
  title: string;
  /** What the number of pieces is called. */
  label: string;
  toChoice: (source: Source) => Choice;
  /** What is said when nothing is chosen, and when there are fewer pieces than wanted. */
  missing: string;
  tooMany: string;
};

type Values = { quantities: (number | '')[] };

/** Asks from where pieces of a garment come, and how many. */
export function QuantitySheet<Source>({
  ref,
  title,
  label,
  toChoice,
  missing,
  tooMany,
}: Props<Source>) {
  const [isOpen, setOpen] = useState(false);
  const [offer, setOffer] = useState<Offer<Source>>();
  const [chosen, setChosen] = useState('');
  const form = useForm<Values>();
  const choices = offer?.sources.map(toChoice) ?? [];

  /** The sources that the typed quantities belong to. Offered again before a confirm, they keep these quantities. */
  const counted = useRef<Source[]>(undefined);
  const show = (next: Offer<Source>) => {
    if (!isEqual(next.sources, counted.current)) {
      form.reset({ quantities: next.sources.map(() => 1) });
    }
    counted.current = next.sources;
    setOffer(next);
    setOpen(true);
  };
  /**
   * The offer on the screen, and those that wait behind it: on a slow network, several garments that were
   * scanned one after the other can be found at once.
   */
  const queue = useRef<Offer<Source>[]>([]);
  useImperativeHandle(ref, () => ({
    open: (next) => {
      const [shown] = queue.current;
      if (shown && shown.garment.skuCode !== next.garment.skuCode) {
        queue.current.push(next);
      } else {
        queue.current[0] = next;
        show(next);
      }
    },
  }));
  const close = () => {
    queue.current.shift();
    const [next] = queue.current;
    if (!next) return setOpen(false);
    setChosen('');
    show(next);
  };

  const sheet = useRef<ModalHandle>(null);
  const confirm = useSubmit(async () => {
    const index = choices.findIndex(({ key }) => key === chosen);
    if (!offer || index < 0) return Toast.warn(missing);
    const quantity = form.getValues(`quantities.${index}`);
    if (!isCount(quantity)) return Toast.warn(countWarning);
    if (quantity > (choices[index].max ?? Infinity)) return Toast.fail(tooMany);
    await offer.take(offer.sources[index], quantity);
    counted.current = undefined;
    close();
  });

  return (
    // The next garment comes with a sheet of its own.
    <BottomSheetModal
      key={offer?.garment.skuCode}
      ref={sheet}
      title={title}
      visible={isOpen}
      onClose={close}
      isBusy={confirm.isRunning}
    >
      {offer && <GarmentHead {...offer.garment} />}
      <FormProvider {...form}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.choices}>
          {choices.length === 0 && <EmptyCompact />}
          {choices.map((choice, index) => (
            <QuantityChoice
              key={choice.key}
              choice={choice}
              name={`quantities.${index}`}
              label={label}
              isChosen={choice.key === chosen}
              onChoose={() => setChosen(choice.key)}
            />
          ))}
        </ScrollView>
      </FormProvider>
      <SheetFooter
        cancelText="取消"
        onCancel={() => sheet.current?.hideModal()}
        confirmText="确定"
        confirmIcon="a-tongyongaHduigou"
        onConfirm={confirm}
      />
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ choices: { flexGrow: 0, maxHeight: 300 } });
