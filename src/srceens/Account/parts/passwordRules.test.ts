import { AnalyzePasswordSecurityLevel, meetsPasswordRules, passwordRules } from './passwordRules';

test.each([
  { password: 'Abcdefg1', broken: [], strong: 3 },
  { password: 'Abcdef1', broken: [1], strong: 0 },
  { password: 'Abcdefg1!', broken: [2], strong: 3 },
  { password: 'Abc1 Abc1', broken: [1, 2], strong: 3 },
  { password: '!!!!!!!!', broken: [2, 3], strong: 0 },
  { password: '12345678', broken: [2, 3], strong: 1 },
  { password: 'abcdefg1', broken: [3], strong: 2 },
  { password: '供应链供应链供应', broken: [2, 3], strong: 0 },
])('$password breaks the rules $broken and has level $strong', ({ password, broken, strong }) => {
  const failed = passwordRules.flatMap(({ pattern }, i) => (pattern.test(password) ? [] : [i + 1]));
  expect(failed).toEqual(broken);
  expect(AnalyzePasswordSecurityLevel(password)).toEqual({ strong });
  expect(meetsPasswordRules(password)).toBe(passwordRules[broken[0] - 1]?.label ?? true);
});
