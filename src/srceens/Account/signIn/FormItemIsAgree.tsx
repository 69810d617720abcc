import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { Checkbox } from '@/components/Checkbox/Checkbox';
import { color, space, text } from '@/components/theme';
import { globalStore } from '@/store/globalStore';

const setAgree = (isAgree: boolean) => globalStore.setState({ isAgree });

/** The tick for the service agreement, remembered at once. */
export function FormItemIsAgree({ isAgree }: { isAgree: boolean }) {
  return (
    <View style={styles.row}>
      <Checkbox
        value={isAgree}
        onChange={setAgree}
        aria-label="我已阅读并同意服务协议、隐私详情"
        style={styles.box}
      />
      <Text onPress={() => setAgree(!isAgree)} style={styles.text}>
        我已阅读并同意{' '}
      </Text>
      <Text
        role="link"
        onPress={() => router.push('/privacyAgreement')}
        style={[styles.text, styles.link]}
      >
        服务协议、隐私详情
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { marginRight: space.s },
  text: { ...text.note, paddingVertical: 12 },
  link: { color: color.primary },
});
