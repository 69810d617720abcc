import { FormProvider, useForm } from 'react-hook-form';
import { ScrollView, View } from 'react-native';

import { FormItem } from '@/components/Form/FormItem';
import type { FormItemProps } from '@/components/Form/types';

const types = ['input', 'number', 'select', 'picker', 'arrowsNumber', 'switch'] as const;
const rows: FormItemProps[] = Array.from({ length: 60 }, (_, index) => ({
  name: `details[${index}].value`,
  title: `工序 ${index + 1}`,
  componentType: types[index % types.length],
  showBorder: true,
}));

/** A long form, to measure what a key costs in it. */
export default function Form60() {
  const form = useForm();
  return (
    <FormProvider {...form}>
      <ScrollView>
        {rows.map((row) => (
          <View key={row.name} testID="field">
            <FormItem {...row} />
          </View>
        ))}
      </ScrollView>
    </FormProvider>
  );
}
