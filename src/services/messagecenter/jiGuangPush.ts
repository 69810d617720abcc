import { pathQuery } from '@/services/operation';

export const postJiGuangPushOnConnectedRegistrationId = pathQuery<'registrationId', void>(
  'POST',
  '/api/messagecenter/ji-guang-push/on-connected/<registrationId>',
);
export const postJiGuangPushOnDisconnectedRegistrationId = pathQuery<'registrationId', void>(
  'POST',
  '/api/messagecenter/ji-guang-push/on-disconnected/<registrationId>',
);
