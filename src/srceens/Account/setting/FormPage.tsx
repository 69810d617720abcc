import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TouchArea } from '@/components/Button/TouchArea';
import { Icon } from '@/components/Icon/Icon';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { PageTitle } from '@/components/Layout/PageTitle';
import { color, fontSize, space, text } from '@/components/theme';
import { goBack } from '@/utils/goBack';

type Props = {
  header: string;
  /** What is asked for, in large type. */
  title?: string;
  /** What the change leads to. */
  note?: string;
  /** Leaves the page: one screen back, unless told otherwise. */
  onBack?: () => void;
  /** Shows a cross in place of the arrow. */
  isClose?: boolean;
  children: ReactNode;
};

/** A page for one change of the account. The header leads back too, as a thumb may not reach the arrow. */
export function FormPage({ header, title, note, onBack = goBack, isClose, children }: Props) {
  return (
    <Layout
      leftExtra={<BackIcon onPress={onBack} isClose={isClose} />}
      centerExtra={
        <TouchArea onPress={onBack} style={styles.header}>
          <PageTitle>{header}</PageTitle>
        </TouchArea>
      }
    >
      <View style={styles.body}>
        {title && <Text style={styles.title}>{title}</Text>}
        {note && (
          <View style={styles.note}>
            <Icon name="tixing" size={16} color={color.warning} />
            <Text style={styles.noteText}>{note}</Text>
          </View>
        )}
        <View style={styles.fields}>{children}</View>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  header: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', height: 56 },
  body: { gap: space.s, paddingTop: space.m, paddingHorizontal: space.l },
  title: { fontSize: fontSize.large, lineHeight: 34, fontWeight: 'bold', color: color.text },
  note: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  noteText: { ...text.muted, flex: 1 },
  fields: { paddingTop: space.m },
});
