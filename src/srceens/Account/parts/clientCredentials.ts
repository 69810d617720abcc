import type { ClientCredentials } from '@/services/am/connect';
import { settings } from '@/utils/settings';

const { productId, clientId, clientSecret } = settings.signIn;

export const clientCredentials: ClientCredentials = {
  ProductId: productId,
  DisableProductId: true,
  clientId,
  client_id: clientId,
  grant_type: 'client_credentials',
  client_secret: clientSecret,
  IsToken: true,
};
