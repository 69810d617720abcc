import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { TouchArea } from '@/components/Button/TouchArea';
import { SearchScrollBar } from '@/components/Filter/SearchScrollBar';
import type { IconName } from '@/components/Icon/glyphs';
import { color, fontSize, radius, space, text } from '@/components/theme';
import { Point } from '@/components/Timeline/Point';
import { PictureView } from '@/device/picture';

export type StripNode = {
  name: string | null | undefined;
  color: string;
  /** Stands before the name in place of the node's number. */
  icon?: IconName;
  /** How far the node is, in percent and in pieces. */
  rate: string;
  quantity?: number | null;
  /** Says what is wrong, in place of `rate` and `quantity`. */
  warning?: string;
};

type Props = {
  nodes: readonly StripNode[];
  /** Without it a tap does nothing: it doesn't reach the card around the strip either. */
  onPress?: (index: number) => void;
};

/** The nodes of a production from the first to the last, and how far each of them is. */
export function NodeStrip({ nodes, onPress }: Props) {
  if (nodes.length === 0) return null;
  return (
    <TouchArea style={styles.strip}>
      <SearchScrollBar>
        {nodes.map((node, index) => (
          <NodeBox key={index} onPress={onPress && (() => onPress(index))}>
            <View style={styles.name}>
              <Point icon={node.icon} label={index + 1} color={node.color} />
              <Text style={[text.small, { color: node.color }]}>{node.name}</Text>
            </View>
            {node.warning ? (
              <Text style={styles.warning}>{node.warning}</Text>
            ) : (
              <>
                <Text style={styles.rate}>{node.rate}</Text>
                <Text style={styles.quantity}>{node.quantity}</Text>
              </>
            )}
            {index < nodes.length - 1 && (
              <PictureView
                source={require('../../../assets/oms/arrows-1.png')}
                style={styles.arrow}
              />
            )}
          </NodeBox>
        ))}
      </SearchScrollBar>
    </TouchArea>
  );
}

type BoxProps = { onPress?: () => void; children: ReactNode };

function NodeBox({ onPress, children }: BoxProps) {
  // A long list has hundreds of nodes, and a `Pressable` costs several times as much as a view.
  if (!onPress) return <View style={styles.node}>{children}</View>;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.node, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: { borderRadius: radius.m, backgroundColor: color.background },
  node: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 104,
    height: 68,
    // The arrow stands in the padding on the right.
    paddingHorizontal: space.l + space.xs,
  },
  pressed: { opacity: 0.6 },
  name: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  rate: { ...text.note, lineHeight: 16 },
  quantity: { ...text.small, lineHeight: 16 },
  warning: {
    width: 80,
    marginTop: space.xs,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: color.remove,
    fontSize: fontSize.small,
    lineHeight: 20,
    color: color.remove,
    textAlign: 'center',
  },
  arrow: { position: 'absolute', top: 0, right: 0, width: 16, height: 68 },
});
