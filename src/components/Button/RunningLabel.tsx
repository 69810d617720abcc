import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';

import { Loading } from '@/components/Toast/Loading';
import { noticeableTime } from '@/utils/useSubmit';

type Props = { isRunning?: boolean; color: ColorValue; children: ReactNode };

/** What stands on a button. When its submit takes a while, a spinner turns in its place. */
export function RunningLabel({ isRunning = false, color, children }: Props) {
  return isRunning ? <Running color={color}>{children}</Running> : children;
}

function Running({ color, children }: Props) {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), noticeableTime);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View>
      <View style={[styles.label, isLong && styles.hidden]}>{children}</View>
      {isLong && (
        <View aria-hidden style={styles.spinner}>
          <Loading type="spinner" size={18} color={color} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center' },
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
