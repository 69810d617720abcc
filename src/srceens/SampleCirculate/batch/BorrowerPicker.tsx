import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GarmentPerson } from '@/business/SampleGarment/person';
import { Avatar } from '@/components/Avatar/Avatar';
import { CustomTabView } from '@/components/Layout/CustomTabView';
import { SelectItemWrapper } from '@/components/SelectItem/SelectItemWrapper';
import { FixedHeightPopUp } from '@/components/Sheet/FixedHeightPopUp';
import { Tabs } from '@/components/stickTabsDetailPage/Tabs';

import { space } from '@/components/theme';

import { borrowers, type Borrower } from './borrowers';
import { ChoiceRow } from './ChoiceRow';

export type BorrowerPickerHandle = { open: () => void };

type Props = {
  ref: Ref<BorrowerPickerHandle>;
  /** Gets who was chosen, if anybody was. */
  onChange: (person: GarmentPerson) => void;
};

/** One of the staff, of the customers or of the suppliers. */
export function BorrowerPicker({ ref, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [index, setIndex] = useState(0);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true) }));

  const confirm = (person: Borrower | undefined) => {
    if (person) onChange(person);
    setOpen(false);
  };
  return (
    <FixedHeightPopUp title="选择借出人" visible={isOpen} closeModal={setOpen}>
      <CustomTabView
        navigationState={{ index, routes: borrowers }}
        onIndexChange={setIndex}
        renderTabBar={({ jumpTo }) => (
          <View style={styles.tabs}>
            <Tabs data={borrowers} activeIndex={index} onPress={jumpTo} />
          </View>
        )}
        renderScene={({ route: { api, placeholder } }) => (
          <SelectItemWrapper
            isHiddenModalCustom
            placeholder={placeholder}
            api={api}
            listItem={({ name, portrait, facts }, isChecked) => (
              <ChoiceRow
                isChecked={isChecked}
                picture={portrait !== undefined && <Avatar url={portrait} size={40} />}
                title={name}
                facts={facts}
              />
            )}
            onConfirm={(_keys, [person]) => confirm(person)}
            onCancel={() => setOpen(false)}
          />
        )}
      />
    </FixedHeightPopUp>
  );
}

const styles = StyleSheet.create({ tabs: { marginBottom: space.s } });
