import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { useFieldArray, useFormContext } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import {
  ReturnLocationModal,
  type ReturnLocationModalHandle,
} from '@/business/SampleGarment/ReturnLocationModal';
import { ITab, type Tab } from '@/business/SampleGarment/states';
import { VirtualList, type VirtualListHandle } from '@/components/BaseList/VirtualList';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { color, radius, space, text } from '@/components/theme';

import { kinds, toField, type BatchValues } from './batchForm';
import { BorrowerPicker, type BorrowerPickerHandle } from './BorrowerPicker';
import type { CirculationLine } from './circulationLines';
import { LineCard } from './LineCard';
import { PersonFieldCard } from './PersonFieldCard';

/** Brings a line into view. */
export type DetailListHandle = { show: (key: string) => void };

type Props = { ref: Ref<DetailListHandle>; tab: Tab };

/** The garments of one tab, below the person that they have to do with. */
export function DetailList({ ref, tab }: Props) {
  const { name, lines: title } = kinds[tab];
  const field = `${name}.lines` as const;
  const { getValues, setValue } = useFormContext<BatchValues>();
  // The lines as they were added. What has been typed into them since is in the form alone.
  const { fields } = useFieldArray<BatchValues, typeof field, 'fieldId'>({
    name: field,
    keyName: 'fieldId',
  });
  const list = useRef<VirtualListHandle<CirculationLine>>(null);
  const [wanted, setWanted] = useState<{ key: string }>();
  useImperativeHandle(ref, () => ({ show: (key) => setWanted({ key }) }));
  // Scrolls in an effect, because a new line has to be drawn first.
  const showLine = useEffectEvent((key: string) => {
    const index = fields.findIndex((line) => line.key === key);
    if (index >= 0) list.current?.scrollToIndex({ index });
  });
  useEffect(() => {
    if (wanted) showLine(wanted.key);
  }, [wanted]);

  const places = useRef<ReturnLocationModalHandle>(null);
  const people = useRef<BorrowerPickerHandle>(null);

  /** For one line or, without a key, for all of them. */
  const choosePlace = (key?: string) =>
    places.current?.open((place) =>
      setValue(
        field,
        getValues(field).map((line) =>
          key === undefined || line.key === key ? { ...line, ...place } : line,
        ),
      ),
    );
  const remove = (key: string) =>
    setValue(
      field,
      getValues(field).filter((line) => line.key !== key),
    );

  return (
    <>
      <VirtualList<CirculationLine>
        ref={list}
        data={fields}
        keyExtractor={({ key }) => key}
        keyboardShouldPersistTaps="handled"
        // The list can't scroll to a line that it has never drawn. It goes near that line first, then tries again.
        onScrollToIndexFailed={({ index, averageItemLength }) => {
          list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
          setTimeout(() => list.current?.scrollToIndex({ index }), 100);
        }}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <>
            <PersonFieldCard tab={tab} onPersonPress={() => people.current?.open()} />
            <View style={styles.head}>
              <Text role="heading" style={text.strong}>
                {title}
              </Text>
              {tab === ITab.RETURN && (
                <SmallPressable role="button" onPress={() => choosePlace()}>
                  <Text style={styles.link}>统一更换归还仓位</Text>
                </SmallPressable>
              )}
            </View>
          </>
        }
        renderItem={({ item, index }) => (
          <LineCard
            line={item}
            tab={tab}
            name={`${field}.${index}.count`}
            onRemove={remove}
            onPlacePress={choosePlace}
          />
        )}
      />
      <BorrowerPicker
        ref={people}
        onChange={(person) => setValue(`${name}.person`, toField(person))}
      />
      <ReturnLocationModal ref={places} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.m },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.white,
  },
  link: { ...text.note, color: color.primary },
});
