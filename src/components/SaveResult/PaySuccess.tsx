import type { Href } from 'expo-router';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { color, fontSize, radius, space } from '@/components/theme';
import { usePageName } from '@/device/page';
import { goBack } from '@/utils/goBack';
import { useReturnTo } from '@/utils/useReturnTo';

type ResultButton = {
  name: string;
  /** Where the button leads, unless `onPress` returns true: back to that page if it lies below. */
  path: Href;
  onPress?: () => boolean | void;
};

type Props = {
  title?: string;
  message?: string;
  btnList?: ResultButton[];
  /** Where the cross leads, back if that page lies below; without it, one screen back. */
  back?: Href;
};

/** The page after a successful save: what is done, and where to go from here. */
export function PaySuccess({ title, message = '保存成功', btnList = [], back }: Props) {
  const returnTo = useReturnTo();
  usePageName(title ?? message);
  const close = () => (back ? returnTo(back) : goBack());
  return (
    <Layout centerExtra={title} leftExtra={<BackIcon isClose onPress={close} />}>
      <View style={styles.result}>
        <Image source={require('../../../assets/paySuccess.png')} />
        <Text role="heading" style={styles.message}>
          {message}
        </Text>
      </View>
      <View style={styles.buttons}>
        {btnList.map((button) => (
          <Pressable
            key={button.name}
            role="button"
            onPress={() => button.onPress?.() || returnTo(button.path)}
            style={styles.button}
          >
            <Text style={styles.name}>{button.name}</Text>
          </Pressable>
        ))}
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  result: { alignItems: 'center', gap: space.l, paddingHorizontal: space.m },
  message: { fontSize: fontSize.large, fontWeight: 'bold', color: color.text },
  buttons: { alignItems: 'center', gap: space.m, paddingTop: 52, paddingBottom: space.xl },
  button: {
    width: 240,
    height: 48,
    borderWidth: 1,
    borderColor: '#e1e1e5',
    borderRadius: radius.m,
  },
  name: { fontSize: fontSize.body, lineHeight: 46, textAlign: 'center', color: color.secondary },
});
