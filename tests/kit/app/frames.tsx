import { Link, type Href } from 'expo-router';
import { ScrollView, StyleSheet } from 'react-native';

import { color, fontSize, space } from '@/components/theme';

const pages: { name: string; href: Href }[] = [
  { name: '列表', href: '/list' as Href },
  {
    name: '列表，两种样式和批量操作',
    href: {
      pathname: '/meeting',
      params: { id: '7', name: '春季评审 50% & #1' },
    } as unknown as Href,
  },
  { name: '列表，自己的头部和筛选', href: '/ownHeader' as Href },
  { name: '筛选', href: '/filters' as Href },
  { name: '选择列表', href: '/picklist' as Href },
  { name: '快递公司', href: '/delivery' as Href },
  { name: '详情', href: '/detail' as Href },
  { name: '表格', href: '/table' as Href },
];

export default function Frames() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {pages.map(({ name, href }) => (
        <Link key={name} href={href} style={styles.link}>
          {name}
        </Link>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.l, gap: space.l },
  link: { fontSize: fontSize.title, color: color.primary, paddingVertical: space.m },
});
