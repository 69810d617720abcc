import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Empty } from '@/components/Empty/Empty';
import { Icon } from '@/components/Icon/Icon';
import { TextSlot } from '@/components/Layout/TextSlot';
import { color, panel, space, text } from '@/components/theme';

import { FoldingPanel } from './FoldingPanel';

type Props = {
  title?: ReactNode;
  /** Stands in for the whole header; null leaves it out. */
  renderHeader?: (() => ReactNode) | null;
  headerStyle?: StyleProp<ViewStyle>;
  headerRight?: ReactNode;
  /** A glyph after `headerRight`: an arrow, or the icon that the properties describe. */
  showRightIcon?: boolean | ComponentProps<typeof Icon>;
  onRightPress?: () => void;
  hasBorder?: boolean;
  /** False shows the body whatever happens. */
  collapseAble?: boolean;
  initialCollapsed?: boolean;
  /** Whether a tap on the header folds the card. */
  hasSetCollapsed?: boolean;
  isEmpty?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A section of a page: a white card with a title that folds its body away. */
export function Card({
  title,
  renderHeader,
  headerStyle,
  headerRight,
  showRightIcon,
  onRightPress,
  hasBorder = false,
  collapseAble = true,
  initialCollapsed = false,
  hasSetCollapsed = true,
  isEmpty = false,
  cardStyle,
  children,
}: Props) {
  const [isCollapsed, setCollapsed] = useState(initialCollapsed);
  const toggle = () => {
    if (hasSetCollapsed) setCollapsed(!isCollapsed);
  };
  const canFold = collapseAble && hasSetCollapsed;

  return (
    <View style={[styles.card, cardStyle, { paddingBottom: isCollapsed ? space.m : 0 }]}>
      {renderHeader?.()}
      {renderHeader === undefined && (
        <View style={headerStyle}>
          <View style={styles.header}>
            <SmallPressable
              role={canFold ? 'button' : undefined}
              aria-expanded={canFold ? !isCollapsed : undefined}
              accessible={canFold}
              tabIndex={canFold ? 0 : -1}
              hitSlop={space.m}
              onPress={toggle}
              style={styles.title}
            >
              <TextSlot
                role={canFold ? undefined : 'heading'}
                numberOfLines={1}
                style={text.strong}
              >
                {title}
              </TextSlot>
            </SmallPressable>
            <SmallPressable
              role={onRightPress && 'button'}
              // The arrow folds the card as the title does, which is enough for keys and screen readers.
              accessible={Boolean(onRightPress)}
              tabIndex={onRightPress ? 0 : -1}
              hitSlop={space.m}
              onPress={onRightPress ?? toggle}
              style={styles.right}
            >
              <TextSlot style={text.muted}>{headerRight}</TextSlot>
              {showRightIcon && (
                <Icon
                  name="a-jiantoua1youjiantou"
                  size={15}
                  color={color.secondary}
                  {...(typeof showRightIcon === 'object' && showRightIcon)}
                />
              )}
            </SmallPressable>
          </View>
          {hasBorder && <View style={styles.line} />}
        </View>
      )}
      {collapseAble ? (
        <FoldingPanel isOpen={!isCollapsed} style={renderHeader !== null && styles.body}>
          {isEmpty ? (
            <View style={styles.empty}>
              <Empty />
            </View>
          ) : (
            children
          )}
        </FoldingPanel>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginBottom: space.s, padding: space.m, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', height: 22 },
  title: { flex: 1 },
  right: { flexDirection: 'row', alignItems: 'center' },
  line: { height: 1, marginVertical: space.m, backgroundColor: color.background },
  body: { paddingTop: space.s },
  empty: { height: 160 },
});
