import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { Overlay } from '@/components/Portal/Overlay';
import { color, fontSize, space, text } from '@/components/theme';
import { usePageName } from '@/device/page';

type Props = {
  title: string;
  /** One more line under the title. */
  note?: ReactNode;
  /** Stands above the title, and both in the middle. */
  picture?: ImageSourcePropType;
  /** What the arrow at the top does; it leaves the screen unless told otherwise. */
  onBack?: () => void;
  /** Shows a cross in place of the arrow. */
  isClose?: boolean;
  children?: ReactNode;
};

/** One step of a sign-in or account flow: what is asked for stands in large type, the form under it. */
export function StepPage({ title, note, picture, onBack, isClose = false, children }: Props) {
  usePageName(title);
  return (
    <Layout leftExtra={<BackIcon onPress={onBack} isClose={isClose} />}>
      <View style={styles.body}>
        {picture !== undefined && <Image source={picture} style={styles.picture} />}
        <Text role="heading" style={[styles.title, picture !== undefined && styles.centred]}>
          {title}
        </Text>
        {note && <Text style={styles.note}>{note}</Text>}
        <View style={styles.content}>{children}</View>
      </View>
    </Layout>
  );
}

/** Lies over its own screen, which stays as it was. */
export function StepOverlay(props: Props & { onBack: () => void }) {
  return (
    <Overlay label={props.title} onRequestClose={props.onBack}>
      <StepPage {...props} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingTop: space.m, paddingHorizontal: space.l, paddingBottom: space.xl },
  title: { fontSize: fontSize.large, lineHeight: 34, fontWeight: 'bold', color: color.text },
  centred: { textAlign: 'center' },
  picture: { alignSelf: 'center', marginBottom: space.l },
  note: { ...text.muted, marginTop: space.s },
  content: { flexGrow: 1, paddingTop: space.xl },
});
