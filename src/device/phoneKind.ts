export type PhoneKind = 'android' | 'ios';

/** What a browser says that it runs on. */
export function phoneKind(userAgent: string): PhoneKind | null {
  if (/Android|Linux/.test(userAgent)) return 'android';
  // Without a number it is a Mac.
  return /\bos \d[\d_.]* like mac os x/i.test(userAgent) ? 'ios' : null;
}
