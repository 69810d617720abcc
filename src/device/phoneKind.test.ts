import { phoneKind } from './phoneKind';

test.each([
  {
    userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 16_5 like Mac OS X) AppleWebKit/605.1.15',
    expected: 'ios',
  },
  { userAgent: 'Mozilla/5.0 (iPad; CPU OS 15_4 like Mac OS X)', expected: 'ios' },
  { userAgent: 'Mozilla/5.0 (Linux; Android 14; Pixel 8) Chrome/124', expected: 'android' },
  { userAgent: 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', expected: null },
  { userAgent: 'Mozilla/5.0 (Windows NT 10.0; Win64; x64)', expected: null },
])('$userAgent: $expected', ({ userAgent, expected }) => {
  expect(phoneKind(userAgent)).toBe(expected);
});
