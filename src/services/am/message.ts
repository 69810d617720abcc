import { pathQuery, query } from '@/services/operation';
import type { ApiResponse } from '@/utils/request';

type SmsCode = { code: string; phone: string; phoneAreaCode: string };

/** Takes the id that the sending resolved to. Code 200: the digits are right. */
export const postMessageCheckPhoneCodeV2SessionId = pathQuery<'sessionId', ApiResponse, SmsCode>(
  'POST',
  '/api/am/message/check-phone-code-v2/<sessionId>',
  { wholeBody: true },
);
/** `data` is the id that goes with the code from now on. */
export const postMessageSendSmsWithNoCode = query<
  { phone: string; phoneAreaCode: string },
  ApiResponse<string>
>('POST', '/api/am/message/send-sms-with-no-code', { wholeBody: true });
