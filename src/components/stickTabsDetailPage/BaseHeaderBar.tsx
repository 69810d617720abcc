import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackIcon } from '@/components/Layout/BackIcon';
import { PageTitle } from '@/components/Layout/PageTitle';
import { color, space } from '@/components/theme';
import { goBack } from '@/utils/goBack';

export type HeaderBarProps = {
  navHeader?: string;
  /** Stands in for the back arrow and the title. */
  renderHeader?: (goBack: () => void) => ReactNode;
  /** False leaves the row of the title out. */
  showLeftIcon?: boolean;
};

/** A page's title with the way back. */
export function BaseHeaderBar({ navHeader, renderHeader, showLeftIcon = true }: HeaderBarProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      {showLeftIcon && (
        <View style={styles.row}>
          {renderHeader ? (
            renderHeader(goBack)
          ) : (
            <>
              <BackIcon />
              <PageTitle style={styles.title}>{navHeader}</PageTitle>
              <View style={styles.balance} />
            </>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: color.background },
  row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: space.m },
  title: { flex: 1, textAlign: 'center' },
  balance: { width: 24 },
});
