import { useLocalSearchParams } from 'expo-router';
import { FormProvider, useForm } from 'react-hook-form';
import { ScrollView, View } from 'react-native';

import { FormItem } from '@/components/Form/FormItem';

/** As many quantities as the address says, to measure what a key costs among them. */
export default function Quantities() {
  const { count } = useLocalSearchParams<{ count: string }>();
  const form = useForm();
  return (
    <FormProvider {...form}>
      <ScrollView>
        {Array.from({ length: Number(count) }, (_, index) => (
          <View key={index} testID="field">
            <FormItem
              name={`lines[${index}].quantity`}
              title={`尺码 ${index + 1}`}
              componentType="number"
            />
          </View>
        ))}
      </ScrollView>
    </FormProvider>
  );
}
