import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useStill } from '@/components/Layout/useStill';
import { space } from '@/components/theme';

type Props = { isSaving: boolean; children: ReactNode };

/** What is filled in, above the footer that saves it. */
export function FormBody({ isSaving, children }: Props) {
  const still = useStill(isSaving);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.page, still]}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: space.m, paddingTop: 0 } });
