import { ImageBackground, Linking, StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Overlay } from '@/components/Portal/Overlay';
import { color, panel, space, text } from '@/components/theme';
import { settings } from '@/utils/settings';
import { getOS } from '@/utils/version';

/** Asks for an update; without `onLater` there is no way around it. */
export function UpdateNote({ onLater }: { onLater?: () => void }) {
  return (
    <Overlay onRequestClose={() => {}}>
      <View style={styles.backdrop}>
        <View style={styles.box}>
          <ImageBackground
            source={require('../../../assets/home/bg_version_update_note.png')}
            style={styles.picture}
          >
            <Text style={text.title}>新版本抢先体验</Text>
          </ImageBackground>
          <Text style={styles.text}>
            发现新版本，升级到最新版本，享受更丰富、稳定、快速的功能和体验！
          </Text>
          <View style={styles.footer}>
            <ButtonWrapper onPress={openSuccessor}>立即更新</ButtonWrapper>
            {onLater && (
              <SmallPressable role="button" hitSlop={space.m} onPress={onLater}>
                <Text style={text.muted}>以后再说</Text>
              </SmallPressable>
            )}
          </View>
        </View>
      </View>
    </Overlay>
  );
}

function openSuccessor() {
  const page = { ios: settings.appStorePage, android: settings.packageDownload }[getOS() as string];
  if (page) Linking.openURL(page);
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    paddingTop: 120,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: { ...panel, width: 300, overflow: 'hidden' },
  picture: { height: 140, alignItems: 'center', justifyContent: 'flex-end', padding: space.m },
  text: {
    ...text.body,
    padding: space.l,
    textAlign: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.faint,
  },
  footer: { alignItems: 'center', gap: space.m, padding: space.l },
});
