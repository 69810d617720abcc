import { postMessageCheckPhoneCodeV2SessionId } from '@/services/am/message';

type SmsCode = { sessionId: string; code: string; phone: string; phoneAreaCode: string };

/** Whether the platform takes the code for this number. Without an answer it doesn't. */
export async function isRightCode(typed: SmsCode): Promise<boolean> {
  const reply = await postMessageCheckPhoneCodeV2SessionId(typed).catch(() => null);
  return reply?.code === 200;
}
