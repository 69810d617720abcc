import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color, fontSize, space, text } from '@/components/theme';

import {
  AnalyzePasswordSecurityLevel,
  passwordRules,
  StrengthLevel,
  useGetStrengthLevelText,
} from './passwordRules';

/** How strong a new password is, and which of the rules it meets so far. */
export function PasswordStrength({ password = '' }: { password?: string }) {
  const { strong } = AnalyzePasswordSecurityLevel(password);
  const [word, tint] = useGetStrengthLevelText(strong);
  return (
    <View style={styles.list}>
      <View style={styles.row}>
        <Text style={text.note}>密码强度：</Text>
        {word !== '' && <Text style={[styles.word, { color: tint }]}>{word}</Text>}
        <StrengthIcon level={strong} color={tint} />
      </View>
      <RuleList password={password} />
    </View>
  );
}

const levels = [StrengthLevel.WEAK, StrengthLevel.MIDDLE, StrengthLevel.STRONG];

function StrengthIcon({ level, color: tint }: { level: StrengthLevel; color: string }) {
  return (
    <View style={styles.bars}>
      {levels.map((bar) => (
        <View key={bar} style={[styles.bar, level >= bar && { backgroundColor: tint }]} />
      ))}
    </View>
  );
}

const met = { name: 'dui', color: color.success } as const;
const broken = { name: 'a-shidia0shanchu', color: color.remove } as const;

function RuleList({ password }: { password: string }) {
  return passwordRules.map(({ label, pattern }) => (
    <View key={label} style={styles.row}>
      <View style={styles.mark}>
        {password === '' ? (
          <View style={styles.dot} />
        ) : (
          <Icon size={12} {...(pattern.test(password) ? met : broken)} />
        )}
      </View>
      <Text style={text.small}>{label}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  list: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center' },
  word: { marginRight: space.s, fontSize: fontSize.small },
  bars: { flexDirection: 'row', gap: 4 },
  bar: { width: 24, height: 4, borderRadius: 2, backgroundColor: color.border },
  mark: { alignItems: 'center', width: 12, marginRight: space.s },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: color.secondary },
});
