import { Stack } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { color, space, text } from '@/components/theme';

import { agreement, type Paragraph, type Section } from './agreement';

export function PrivacyAgreement() {
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="《用户服务协议》">
      <Stack.Screen options={{ title: '用户服务协议' }} />
      <View style={styles.text}>
        {agreement.map((section) => (
          <ContentModule key={section.title} {...section} />
        ))}
      </View>
    </Layout>
  );
}

function ContentModule({ title, contentList = [] }: Section) {
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {contentList.map((paragraph, place) => {
        const [regular, bold] = runsOf(paragraph);
        return (
          <Text key={place} style={text.body}>
            {regular}
            <Text style={styles.bold}>{bold}</Text>
          </Text>
        );
      })}
    </View>
  );
}

function runsOf(paragraph: Paragraph): [regular: string, bold: string] {
  if (typeof paragraph === 'string') return [paragraph, ''];
  return paragraph.bold ? ['', paragraph.content] : paragraph.content;
}

const styles = StyleSheet.create({
  text: { paddingVertical: space.m, paddingHorizontal: space.l },
  section: { gap: space.m, marginBottom: space.xl },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: color.text },
  bold: { fontWeight: 'bold' },
});
