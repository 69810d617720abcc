import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, fontSize, space, text } from '@/components/theme';

type Props = {
  steps: readonly { key: string; title: string }[];
  index: number;
  /** The steps before this one are done, and those up to it can be opened. */
  reached: number;
  onPress: (step: number) => void;
};

export function StepBar({ steps, index, reached, onPress }: Props) {
  return (
    <View role="tablist" style={styles.bar}>
      {steps.map(({ key, title }, step) => {
        const isDone = step < reached;
        const isActive = step <= reached;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={step === index}
            tabIndex={step === index ? 0 : -1}
            aria-label={title}
            onPress={() => onPress(step)}
            style={styles.step}
          >
            {step > 0 && <View style={[styles.line, step <= reached && styles.reached]} />}
            {isDone ? (
              <View style={styles.done}>
                <Icon name="dui" size={24} color={color.primary} />
              </View>
            ) : (
              <View style={[styles.circle, isActive && styles.reached]}>
                <Text style={[styles.number, isActive && styles.onBlue]}>{step + 1}</Text>
              </View>
            )}
            <Text
              style={[
                styles.title,
                isActive && styles.activeTitle,
                step === index && styles.current,
              ]}
            >
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingVertical: space.s },
  step: { flex: 1, alignItems: 'center', gap: space.xs, paddingVertical: space.xs },
  // From the circle before to this one.
  line: {
    position: 'absolute',
    top: 15,
    left: '-50%',
    right: '50%',
    height: 1,
    marginHorizontal: 18,
    backgroundColor: color.faint,
  },
  reached: { backgroundColor: color.primary },
  done: { width: 24, height: 24 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: color.border,
  },
  number: { fontSize: fontSize.small, lineHeight: 16, color: color.secondary },
  onBlue: { color: color.white },
  title: { ...text.note },
  activeTitle: { color: color.primary },
  current: { fontWeight: 'bold' },
});
