import { router, useLocalSearchParams, type Href } from 'expo-router';
import { Pressable, StyleSheet, Text } from 'react-native';

import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { color, fontSize, space } from '@/components/theme';

/** Asks the page of express companies for one, as the editors of shipments do. */
export default function Delivery() {
  const { expressCompany = '{}' } = useLocalSearchParams<{ expressCompany?: string }>();
  const { label = '请选择' } = JSON.parse(expressCompany);
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="预约送货">
      <Pressable role="button" onPress={() => router.push('/company' as Href)} style={styles.row}>
        <Text style={styles.text}>物流公司</Text>
        <Text style={styles.text}>{label}</Text>
      </Pressable>
    </Layout>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    margin: space.m,
    padding: space.l,
    backgroundColor: color.white,
  },
  text: { fontSize: fontSize.body, color: color.text },
});
