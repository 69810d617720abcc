import { CostList } from '@/business/TechPack/CostList';
import type { Amount } from '@/business/TechPack/costTexts';
import { TechniqueCard } from '@/business/TechPack/TechniqueCard';
import { Loaded } from '@/components/Empty/Loaded';
import {
  getInformationPackageProofingOrderSpecialProcess,
  type PackageQuery,
} from '@/services/oms/informationPackage';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { BoxPicture } from './BoxPicture';

/** Rounded as the number is stored: 1.005 is a little less, and gives 1.00. */
const toMoney = (amount: Amount) => (Number(amount) || 0).toFixed(2);

export function Techniques({ style }: { style: PackageQuery | null }) {
  const load = useLoad(getInformationPackageProofingOrderSpecialProcess, style);
  return (
    <Loaded load={load}>
      {(techniques) => (
        <CostList
          totals={techniques}
          lines={asList(techniques?.packageProofingOrderSpecialProcessDetails)}
          toMoney={toMoney}
          renderLine={(technique) => (
            <TechniqueCard
              technique={technique}
              picture={<BoxPicture url={technique.imgUrl} />}
              toMoney={toMoney}
            />
          )}
        />
      )}
    </Loaded>
  );
}
