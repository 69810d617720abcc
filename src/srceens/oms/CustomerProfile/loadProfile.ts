import { pick } from 'es-toolkit';

import { getPartnerProfile, type PartnerProfile } from '@/services/oms/partnerProfile';
import { postTenantGetObjectAuthorizationConfiguration } from '@/services/openapi/tenant';
import { dataOf } from '@/utils/request';

/** The key of the system under which the authorization of a customer is kept. */
export const customerSystem = 'OMS';

/** How the customer's system signs in. */
export const authorizationFields = ['appInfoId', 'secret', 'productKey', 'synergyId'] as const;

/** A profile, together with how the customer's system signs in if data is exchanged with it. */
export async function loadProfile(id: string): Promise<PartnerProfile | null> {
  const profile = dataOf(await getPartnerProfile({ id }));
  if (!profile?.associationStatuz) return profile;
  return { ...profile, ...(await loadAuthorization(id)) };
}

/** How the customer's system signs in, or null if it never did. */
export async function loadAuthorization(objectId: string) {
  const authorization = dataOf(
    await postTenantGetObjectAuthorizationConfiguration({ objectId, productKey: customerSystem }),
  );
  // The reply has fields of its own that are called like others of the profile.
  return authorization && pick(authorization, authorizationFields);
}
