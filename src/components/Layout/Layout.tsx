import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { color, space } from '@/components/theme';
import { PictureView } from '@/device/picture';

import { bgConfigs, type BgType } from './background';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';
import { IsAboveBar } from './PageFooter';
import { PageTitle } from './PageTitle';
import { useStill } from './useStill';

type Props = {
  leftExtra?: ReactNode;
  /** The title: a text, or an element around a `PageTitle`. */
  centerExtra?: ReactNode;
  rightExtra?: ReactNode;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
  /** Stays at the foot of the page, above the phone's own bar. */
  footerExtra?: ReactNode;
  children?: ReactNode;
  /** False for a body that holds lists of its own. */
  scroll?: boolean;
  /** True while the body is being saved: nothing in it can be changed then. */
  isSaving?: boolean;
  bgType?: BgType;
  hideHeader?: boolean;
  /** Shows the picture of the home page behind the header and the body. */
  transparentBack?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The shape of a page: a header with three slots, a body, and a footer if it has one. */
export function Layout({
  leftExtra,
  centerExtra,
  rightExtra,
  leftStyle,
  rightStyle,
  footerExtra,
  children,
  scroll = true,
  isSaving,
  bgType = 'bg',
  hideHeader = false,
  transparentBack = false,
  style,
}: Props) {
  const [top, bottom] = bgConfigs[bgType].bg;
  const insets = useSafeAreaInsets();
  const still = useStill(isSaving);
  return (
    <KeyboardAvoidingView
      isStandardNavigator={false}
      // An open keyboard covers the phone's own bar: a footer above it needs no space for that bar.
      keyboardVerticalOffset={footerExtra ? -insets.bottom : 0}
    >
      <SafeAreaView
        edges={footerExtra ? ['top', 'bottom'] : ['top']}
        style={[styles.fill, { backgroundColor: bottom ?? top }]}
      >
        {bottom && (
          <LinearGradient colors={[top, bottom]} locations={[0, 0.77]} style={styles.ground} />
        )}
        <View style={[styles.column, style]}>
          {transparentBack && (
            <PictureView
              source={require('../../../assets/home/home_bg.png')}
              // The picture reaches up behind the status bar.
              style={[styles.picture, { top: -insets.top }]}
            />
          )}
          {!hideHeader && (
            <View style={styles.header}>
              <View style={[styles.slot, leftStyle]}>{leftExtra}</View>
              <View style={styles.center}>
                {typeof centerExtra === 'string' ? (
                  <PageTitle>{centerExtra}</PageTitle>
                ) : (
                  centerExtra
                )}
              </View>
              <View style={[styles.slot, styles.right, rightStyle]}>{rightExtra}</View>
            </View>
          )}
          {scroll ? (
            <ScrollView
              nestedScrollEnabled
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
              style={styles.fill}
              contentContainerStyle={[styles.scrolled, still]}
            >
              {children}
            </ScrollView>
          ) : (
            <View style={[styles.fill, still]}>{children}</View>
          )}
          {footerExtra && <IsAboveBar value>{footerExtra}</IsAboveBar>}
        </View>
      </SafeAreaView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  scrolled: { flexGrow: 1 },
  ground: StyleSheet.absoluteFill,
  column: { flex: 1, backgroundColor: color.background },
  picture: { position: 'absolute', width: '100%', aspectRatio: 13 / 8 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    marginHorizontal: space.m,
  },
  slot: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, width: 32 },
  right: { justifyContent: 'flex-end' },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
