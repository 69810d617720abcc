import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useProofingOrder } from '@/business/ProofingOrder/useProofingOrder';
import { Loaded } from '@/components/Empty/Loaded';
import { color, panel, space, text } from '@/components/theme';
import { Timeline } from '@/components/Timeline/Timeline';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

/** The samples made so far, down to the start. */
export function TemplateRecord({ proofingOrderId }: { proofingOrderId: string }) {
  return (
    <Loaded load={useProofingOrder(proofingOrderId)}>
      {(record) => (
        <ScrollView contentContainerStyle={styles.page}>
          {asList(record?.templateRecords).map(({ templateType, status, time }, index) => (
            <Timeline
              key={index}
              point={{ color: color.primary }}
              bottomLine={{ color: color.primary }}
            >
              <View style={styles.card}>
                <Text style={styles.text}>
                  {templateType}
                  {status}
                </Text>
                <Text style={[styles.text, styles.time]}>{phoneTime(time, DATE_TIME_FORMAT)}</Text>
              </View>
            </Timeline>
          ))}
          <Timeline point={{ color: color.faint }}>
            <Text style={styles.text}>开始打样</Text>
          </Timeline>
        </ScrollView>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.m },
  card: { ...panel, marginBottom: space.xl, padding: space.m },
  text: { ...text.small },
  time: { color: color.secondary },
});
