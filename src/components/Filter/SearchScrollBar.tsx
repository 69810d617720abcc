import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps, type ViewProps } from 'react-native';

type Props = ViewProps & {
  /** Stays in its place at the right. */
  rightExtra?: ReactNode;
  onScroll?: ScrollViewProps['onScroll'];
};

/** A row whose children may be wider than the screen. */
export function SearchScrollBar({ children, rightExtra, onScroll, style, ...view }: Props) {
  return (
    <View {...view} style={[styles.row, style]}>
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={styles.bar}
      >
        {children}
      </ScrollView>
      {rightExtra}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Otherwise a browser keeps a layer for each of the many bars in a list.
  bar: { transform: 'none' },
});
