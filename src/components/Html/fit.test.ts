import { fit } from './fit';

const wide = { width: 800, height: 400 };
const small = { width: 40, height: 20 };

test.each([
  { given: { natural: small }, expected: small },
  { given: { natural: wide }, expected: { width: 300, height: 150 } },
  { given: { natural: wide, maxHeight: 100 }, expected: { width: 200, height: 100 } },
  {
    given: { natural: wide, width: { value: 50, isPercentage: true } },
    expected: { width: 150, height: 75 },
  },
  {
    given: { natural: small, height: { value: 40, isPercentage: false } },
    expected: { width: 80, height: 40 },
  },
  {
    given: {
      width: { value: 600, isPercentage: false },
      height: { value: 300, isPercentage: false },
    },
    expected: { width: 300, height: 150 },
  },
  { given: { width: { value: 50, isPercentage: true } }, expected: undefined },
])('$given takes $expected', ({ given, expected }) => {
  expect(fit({ ...given, maxWidth: 300 })).toEqual(expected);
});
