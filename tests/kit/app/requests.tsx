import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Card } from '@/components/Card/Card';
import { Layout } from '@/components/Layout/Layout';
import { color, fontSize, space } from '@/components/theme';
import { getUserHomePageModule } from '@/services/permissioncenter/userHomePageModule';
import { asList } from '@/utils/asList';
import { useSubmit } from '@/utils/useSubmit';

/** How a call ends that nobody waits for, and one that a person has started. */
export default function RequestsPage() {
  const [outcome, setOutcome] = useState('尚未读取');
  const load = () =>
    getUserHomePageModule().then(
      (modules) => setOutcome(`已读取 ${asList(modules).length} 条`),
      (text) => setOutcome(`失败：${text}`),
    );
  const save = useSubmit(() => getUserHomePageModule());
  const submit = useSubmit(() => getUserHomePageModule(), save);
  return (
    <Layout centerExtra="请求">
      <Card title="没有人等的请求">
        <Text style={styles.outcome}>{outcome}</Text>
        <ButtonWrapper style={styles.last} onPress={load}>
          读取
        </ButtonWrapper>
      </Card>
      <Card title="由人发起的请求">
        <View style={styles.buttons}>
          <ButtonWrapper type="default" onPress={save}>
            保存
          </ButtonWrapper>
          <ButtonWrapper icon="chucun" onPress={submit}>
            保存并提交
          </ButtonWrapper>
        </View>
      </Card>
    </Layout>
  );
}

const styles = StyleSheet.create({
  last: { marginBottom: space.m },
  buttons: { flexDirection: 'row', gap: space.m, marginBottom: space.m },
  outcome: { marginBottom: space.m, fontSize: fontSize.body, color: color.text },
});
