import { Link, type Href } from 'expo-router';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { color, fontSize, space } from '@/components/theme';

const pages = [
  'basics',
  'sheets',
  'rowSheet',
  'forms',
  'exception',
  'pictures',
  'carousel',
  'records',
  'pages',
  'frames',
  'filters',
  'picklist',
  'table',
  'detail',
  'portal',
  'portalSheets',
  'requests',
];

export default function KitIndex() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text style={styles.title}>组件</Text>
      {pages.map((page) => (
        <Link key={page} href={`/${page}` as Href} style={styles.link}>
          {page}
        </Link>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.l, gap: space.l },
  title: { fontSize: fontSize.large, color: color.text },
  link: { fontSize: fontSize.title, color: color.primary, paddingVertical: space.m },
});
