import { withRowSpans } from './rowSpans';

test.each([
  { kinds: 'aabacc', spans: [2, 0, 1, 1, 2, 0] },
  { kinds: 'aaa', spans: [3, 0, 0] },
  { kinds: '', spans: [] },
])('"$kinds": $spans', ({ kinds, spans }) => {
  const rows = withRowSpans(
    [...kinds].map((kind) => ({ kind })),
    ({ kind }) => kind,
  );
  expect(rows.map(({ rowSpan }) => rowSpan)).toEqual(spans);
});
