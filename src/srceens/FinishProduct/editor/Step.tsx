import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { space } from '@/components/theme';

/** The page of one step of the editor. */
export function Step({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={page}
    >
      {children}
    </ScrollView>
  );
}

const page = { paddingHorizontal: space.m, paddingBottom: space.m };
