import { color } from '@/components/theme';

type PasswordRule = { label: string; pattern: RegExp };

/** What a new password has to meet. The label of a broken rule is the message under the field. */
export const passwordRules: PasswordRule[] = [
  { label: '至少8位字符', pattern: /\S{8,}/ },
  {
    label: '只能包含大小写字母、数字（空格除外）',
    pattern: /^(?=.*[A-Za-z])(?=.*\d)[A-Za-z\d]+$/,
  },
  { label: '至少包含大写字母、小写字母、数字', pattern: /(?=.*[a-z])(?=.*[A-Z])(?=.*\d)/ },
];

/** The rule of a form field. */
export function meetsPasswordRules(password: string): string | true {
  return passwordRules.find(({ pattern }) => !pattern.test(password))?.label ?? true;
}

export enum StrengthLevel {
  EMPTY,
  WEAK,
  MIDDLE,
  STRONG,
}

/** Advice only: the rules alone decide whether a password is accepted. */
export function AnalyzePasswordSecurityLevel(password = ''): { strong: StrengthLevel } {
  if (password.length < 8) return { strong: StrengthLevel.EMPTY };
  return { strong: [/[a-z]/, /[A-Z]/, /\d/].filter((kind) => kind.test(password)).length };
}

const looks: Record<StrengthLevel, [word: string, tint: string]> = {
  [StrengthLevel.EMPTY]: ['', color.border],
  [StrengthLevel.WEAK]: ['弱', '#FD9727'],
  [StrengthLevel.MIDDLE]: ['中', color.primary],
  [StrengthLevel.STRONG]: ['强', color.success],
};

export const useGetStrengthLevelText = (level: StrengthLevel) =>
  looks[level] ?? looks[StrengthLevel.EMPTY];
