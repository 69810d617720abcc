import type { SkuTaskDto } from '@/services/developecenter/proofingOrder';

type Person = Pick<SkuTaskDto, 'chargePersonId' | 'chargePersonName' | 'imgUrl'>;

export type PersonShares = Person & { shares: SkuTaskDto[] };

/** The SKUs of a shared node by the person who makes them. Those that nobody has claimed are one group. */
export function groupByPerson(shares: SkuTaskDto[]): PersonShares[] {
  const groups = new Map<string | null, PersonShares>();
  for (const share of shares) {
    const { chargePersonId, chargePersonName, imgUrl } = share;
    const known = groups.get(chargePersonId || null);
    if (known) known.shares.push(share);
    else {
      groups.set(chargePersonId || null, {
        chargePersonId,
        chargePersonName,
        imgUrl,
        shares: [share],
      });
    }
  }
  return [...groups.values()];
}
