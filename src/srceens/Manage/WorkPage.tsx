import { StyleSheet } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Layout } from '@/components/Layout/Layout';

export function WorkPage() {
  return (
    <Layout hideHeader scroll={false} style={styles.ground}>
      <Empty content="还未有此功能..." style={styles.ground} />
    </Layout>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: '#f4f5f9' } });
