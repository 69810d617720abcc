import { Redirect, router, Stack } from 'expo-router';
import { BackHandler, Image, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { Pressable } from '@/components/Button/Pressable';
import { color, fontSize, panel, space, text } from '@/components/theme';
import { globalStore } from '@/store/globalStore';

/** Asks a new installation for its user's consent, once. Everybody else goes on to the sign-in. */
export function Welcome() {
  const isAgreeShowed = useStore(globalStore, (state) => state.isAgreeShowed);
  const token = useStore(globalStore, (state) => state.token);
  return (
    <View style={styles.page}>
      <Stack.Screen options={{ title: '欢迎页' }} />
      <Image
        source={require('../../../../assets/login/welcomeBackground.png')}
        style={styles.picture}
      />
      {!isAgreeShowed && <ConsentDialog />}
      {/* With a token, the session guard opens the home. */}
      {isAgreeShowed && !token && <Redirect href="/login" />}
    </View>
  );
}

const onAgree = () => globalStore.setState({ isAgree: true, isAgreeShowed: true });
const onDissAgree = () => BackHandler.exitApp();

function ConsentDialog() {
  return (
    <View role="dialog" aria-modal aria-label="Varnelo隐私政策" style={styles.dialog}>
      <Text role="heading" style={styles.title}>
        Varnelo隐私政策
      </Text>
      <Text style={styles.text}>
        为了更好的保障您的合法权益，请阅读并同意以下协议
        <Text role="link" onPress={() => router.push('/privacyAgreement')} style={styles.link}>
          《Varnelo隐私政策》
        </Text>
      </Text>
      <View style={styles.buttons}>
        <Pressable role="button" onPress={onDissAgree} style={styles.button}>
          <Text style={styles.refuse}>不同意</Text>
        </Pressable>
        <Pressable role="button" onPress={onAgree} style={[styles.button, styles.second]}>
          <Text style={styles.agree}>同意</Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: color.background },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'stretch' },
  dialog: { ...panel, width: 327, maxWidth: '100%', marginTop: 230 },
  title: { ...text.title, paddingTop: space.xl, textAlign: 'center' },
  text: { ...text.body, padding: space.l, paddingBottom: space.xl, textAlign: 'center' },
  link: { color: color.primary },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: color.border },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 56 },
  second: { borderLeftWidth: 1, borderLeftColor: color.border },
  refuse: { fontSize: fontSize.title, color: color.secondary },
  agree: { fontSize: fontSize.title, fontWeight: 'bold', color: color.primary },
});
