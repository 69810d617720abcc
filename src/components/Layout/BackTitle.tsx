import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { TouchArea } from '@/components/Button/TouchArea';
import { space } from '@/components/theme';
import { goBack } from '@/utils/goBack';

import { BackIcon } from './BackIcon';
import { PageTitle } from './PageTitle';

type Props = { title?: string; style?: StyleProp<ViewStyle> };

/** The arrow with the title beside it. It leads back, wherever it is pressed. */
export function BackTitle({ title, style }: Props) {
  return (
    <TouchArea onPress={goBack} style={[styles.area, style]}>
      <BackIcon />
      <PageTitle style={styles.title}>{title}</PageTitle>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', gap: space.xs, height: 56 },
  title: { flexShrink: 1 },
});
