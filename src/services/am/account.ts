import { noParameters } from '@/services/operation';

export const getAccountPhoneAreaCode = noParameters('GET', '/api/am/account/phone-area-code');
