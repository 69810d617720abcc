import { randomInt, randomUUID } from 'node:crypto';

type SmsCode = { ticket: string; phone: string; areaCode: string; code: string; sentAt: number };

/** The codes that were sent, the newest first. A new code for a number ends the one before. */
export const smsCodes = (): SmsCode[] => [];

export const wrongCode = '验证码错误或已失效';

const lifetime = 5 * 60 * 1000;

export function sendCode(codes: SmsCode[], phone: string, areaCode: string): SmsCode {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  codes.unshift({ ticket: randomUUID(), phone, areaCode, code, sentAt: Date.now() });
  return codes[0];
}

/** Finds a code that is right and still in force for the number. */
export function findCode(
  codes: SmsCode[],
  { phone, areaCode, code }: Pick<SmsCode, 'phone' | 'areaCode' | 'code'>,
): SmsCode | undefined {
  const latest = codes.find((sent) => sent.phone === phone && sent.areaCode === areaCode);
  const isInForce = latest?.code === code && Date.now() - latest.sentAt < lifetime;
  return isInForce ? latest : undefined;
}

/** A code serves one purpose and then no other. */
export const spendCode = (codes: SmsCode[], code: SmsCode) =>
  void codes.splice(codes.indexOf(code), 1);
