export type PhoneKind = 'android' | 'ios';

/** What a browser says that it runs on. */
export function phoneKind(userAgent: string): PhoneKind | null {
  if (/Android|Linux/.test(userAgent)) return 'android';
  // iPhones and iPads write "OS 16_5 like Mac OS X", and Macs only "Mac OS X 10_15".
  return /\bos \d[\d_.]* like mac os x/i.test(userAgent) ? 'ios' : null;
}
