import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';

/** As wide as the page. */
export function GuideButton(button: ComponentProps<typeof ButtonWrapper>) {
  return <ButtonWrapper {...button} btnStyle={styles.face} />;
}

const styles = StyleSheet.create({ face: { height: 44, borderRadius: 22 } });
