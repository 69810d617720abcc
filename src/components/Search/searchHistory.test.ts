import { withTerm } from './searchHistory';

const twenty = Array.from({ length: 20 }, (_, index) => `${index}`);

test.each([
  { terms: [], term: '衬衫', expected: ['衬衫'] },
  { terms: ['大衣', '衬衫'], term: '衬衫', expected: ['衬衫', '大衣'] },
  { terms: ['衬衫'], term: '衬衫 ', expected: ['衬衫 ', '衬衫'] },
  { terms: ['衬衫'], term: '', expected: ['衬衫'] },
  { terms: twenty, term: '大衣', expected: ['大衣', ...twenty.slice(0, 19)] },
  { terms: twenty, term: '19', expected: ['19', ...twenty.slice(0, 19)] },
])('"$term" after $terms', ({ terms, term, expected }) => {
  expect(withTerm(terms, term)).toEqual(expected);
});
