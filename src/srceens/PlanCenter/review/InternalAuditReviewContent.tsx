import { xor } from 'es-toolkit';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { pressedIf } from '@/components/Button/pressedIf';
import { RemarkTextArea } from '@/components/Form/RemarkTextArea';
import { createTextInput } from '@/components/KeyboardAvoidingScrollView/textInput';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, radius, space, text } from '@/components/theme';

import { INTERNAL_AUDIT_COMMENT_TAGS, type ReviewForm } from './reviewForm';

const LineInput = createTextInput(NewTextInput);
const CommentInput = createTextInput(RemarkTextArea);

type Props = { form: ReviewForm; onChange: (changes: Partial<ReviewForm>) => void };

/** The words of a review: a line for each chosen tag, and whatever else there is to say. */
export function InternalAuditReviewContent({ form, onChange }: Props) {
  const { tags } = form;
  return (
    <View style={styles.block}>
      <Text role="heading" style={text.strong}>
        评价内容
      </Text>
      <View style={styles.tags}>
        {INTERNAL_AUDIT_COMMENT_TAGS.map(({ key, label }) => {
          const isActive = tags.includes(key);
          return (
            <Pressable
              key={key}
              role="button"
              {...pressedIf(isActive)}
              onPress={() => onChange({ tags: xor(tags, [key]) })}
              style={styles.touch}
            >
              <View style={[styles.tag, isActive && styles.active]}>
                <Text style={[text.note, isActive && { color: color.primary }]}>{label}</Text>
              </View>
            </Pressable>
          );
        })}
      </View>
      {INTERNAL_AUDIT_COMMENT_TAGS.filter(({ key }) => tags.includes(key)).map(({ key, label }) => (
        <View key={key} style={styles.line}>
          <Text style={text.note}>{label}:</Text>
          <View style={styles.input}>
            <LineInput
              aria-label={label}
              value={form[key]}
              onChangeText={(typed) => onChange({ [key]: typed })}
              style={styles.lineText}
            />
          </View>
        </View>
      ))}
      <CommentInput
        title="评价内容"
        placeholder="展开说说你的想法...."
        value={form.comprehensiveComment}
        onChangeValue={(comprehensiveComment) => onChange({ comprehensiveComment })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.s, paddingTop: space.m },
  tags: { flexDirection: 'row', gap: space.s },
  touch: { flex: 1, justifyContent: 'center', height: 44 },
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.faint,
    borderRadius: radius.s,
  },
  active: { borderColor: 'transparent', backgroundColor: color.primaryTint },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: color.background,
  },
  input: { flex: 1 },
  lineText: { ...text.small, height: 44 },
});
