import { ScrollView, StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { PopUp } from '@/components/Sheet/PopUp';
import { color, space, text } from '@/components/theme';
import type { PriceCheckSheetOption } from '@/services/developecenter/proofingOrder';

type Props = {
  open: boolean;
  close: () => void;
  sheets: PriceCheckSheetOption[];
  current: PriceCheckSheetOption;
  onChange: (sheet: PriceCheckSheetOption) => void;
};

export function ChangeCheckPrice({ open, close, sheets, current, onChange }: Props) {
  return (
    <PopUp title="选择核价单" visible={open} closeModal={close}>
      <ScrollView showsVerticalScrollIndicator={false} role="radiogroup">
        {sheets.map((sheet, index) => {
          const isCurrent = sheet.id === current.id;
          return (
            <Pressable
              key={sheet.id}
              role="radio"
              aria-checked={isCurrent}
              onPress={() => !isCurrent && onChange(sheet)}
              style={[styles.row, index > 0 && styles.line]}
            >
              <Text numberOfLines={1} style={[styles.name, isCurrent && styles.current]}>
                {sheet.name}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </PopUp>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', height: 48, paddingHorizontal: space.m },
  line: { borderTopWidth: 1, borderTopColor: color.background },
  name: { ...text.body, textAlign: 'center' },
  current: { color: color.primary },
});
