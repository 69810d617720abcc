import { InternalAuditMethodEnum } from '../internalAuditStore';
import { formOf, reviewFrom } from './reviewForm';

const { SCORE, AUDIT } = InternalAuditMethodEnum;

test.each([
  { name: 'a rejection', method: AUDIT, result: 0, sent: 0 },
  { name: 'a pass', method: AUDIT, result: 1, sent: 1 },
  { name: 'no verdict', method: AUDIT, result: null, sent: undefined },
  { name: 'four stars', method: SCORE, result: 4, sent: 4 },
  { name: 'no stars', method: SCORE, result: 0, sent: undefined },
])('$name is sent as $sent', ({ method, result, sent }) => {
  expect(reviewFrom(formOf({ result }, method), '1')?.result).toBe(sent);
});

test('what was entered wins over a late reply, and a tag turned off keeps its text to itself', () => {
  const reply = { result: 2, patternComment: '偏大', colorComment: '偏灰' };
  const form = formOf(reply, SCORE, { result: 5, tags: ['colorComment', 'designComment'] });
  expect(form.patternComment).toBe('偏大');
  expect(reviewFrom(form, '1')).toEqual({
    result: 5,
    patternComment: '',
    colorComment: '偏灰',
    designComment: '',
    technologyComment: '',
    comprehensiveComment: '',
    internalAuditProductId: '1',
  });
});
