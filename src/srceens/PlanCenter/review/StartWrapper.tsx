import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { pressedIf } from '@/components/Button/pressedIf';
import type { IconName } from '@/components/Icon/glyphs';
import { Icon } from '@/components/Icon/Icon';
import { color, fontSize, radius, space, text } from '@/components/theme';

import { InternalAuditMethodEnum } from '../internalAuditStore';

type Props = {
  method: number;
  /** Null while nothing is chosen. */
  value: number | null;
  onChange: (value: number | null) => void;
};

/** The result of a review: stars, or a verdict. */
export function StartWrapper({ method, ...input }: Props) {
  return (
    <View style={styles.block}>
      {method === InternalAuditMethodEnum.SCORE ? <Stars {...input} /> : <Verdicts {...input} />}
    </View>
  );
}

type InputProps = Omit<Props, 'method'>;

const labels = ['垃圾', '待改进', '普通', '畅销', '爆款'];

function Stars({ value, onChange }: InputProps) {
  return (
    <>
      <View style={styles.headline}>
        {value ? (
          <>
            <Text style={styles.figure}>{value.toFixed(1)}</Text>
            <Text style={styles.badge}>{labels[value - 1]}</Text>
          </>
        ) : (
          <Text style={text.title}>请评分</Text>
        )}
      </View>
      <View style={styles.row}>
        {labels.map((label, place) => (
          <Pressable
            key={label}
            role="button"
            aria-label={`${place + 1}星：${label}`}
            {...pressedIf(place + 1 === value)}
            onPress={() => onChange(place + 1)}
            style={styles.star}
          >
            <Icon
              name="shoucang-2"
              size={28}
              color={place < (value ?? 0) ? color.warning : color.faint}
            />
            {/* It keeps its place, or the stars would move away from the finger. */}
            <Text aria-hidden={value !== null} style={[text.note, value !== null && styles.hidden]}>
              {`${place + 1}: ${label}`}
            </Text>
          </Pressable>
        ))}
      </View>
    </>
  );
}

const verdicts: { value: number; label: string; icon: IconName; tint: string; ground: string }[] = [
  { value: 1, label: '通过', icon: 'dui', tint: color.success, ground: 'rgba(33, 213, 155, 0.1)' },
  {
    value: 0,
    label: '驳回',
    icon: 'a-shidia1qingchu',
    tint: color.remove,
    ground: 'rgba(214, 50, 0, 0.08)',
  },
];

function Verdicts({ value, onChange }: InputProps) {
  return (
    <>
      <Text role="heading" style={text.strong}>
        评审结果
      </Text>
      <View style={styles.row}>
        {verdicts.map(({ value: verdict, label, icon, tint, ground }) => {
          const isChosen = verdict === value;
          const shown = isChosen ? tint : color.secondary;
          return (
            <Pressable
              key={verdict}
              role="button"
              {...pressedIf(isChosen)}
              onPress={() => onChange(isChosen ? null : verdict)}
              style={[styles.verdict, isChosen && { borderColor: tint, backgroundColor: ground }]}
            >
              <Icon name={icon} size={16} color={shown} />
              <Text style={[text.body, { color: shown }]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: space.s,
    paddingBottom: space.m,
    borderBottomWidth: 1,
    borderColor: color.background,
  },
  headline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    height: 32,
  },
  figure: { fontSize: fontSize.large, lineHeight: 32, fontWeight: 'bold', color: color.text },
  badge: {
    ...text.small,
    overflow: 'hidden',
    paddingHorizontal: space.s,
    borderRadius: radius.s,
    color: color.white,
    backgroundColor: color.warning,
  },
  row: { flexDirection: 'row', gap: space.s },
  star: { flex: 1, alignItems: 'center', gap: space.xs, minHeight: 52 },
  hidden: { opacity: 0 },
  verdict: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    height: 44,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
});
