import type { Material } from '@/business/TechPack/material';
import { MaterialPage } from '@/business/TechPack/MaterialPage';
import { Loaded } from '@/components/Empty/Loaded';
import {
  getInformationPackagePackageMaterailBom,
  type PackageMaterialLine,
  type PackageQuery,
} from '@/services/oms/informationPackage';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { BoxPicture } from './BoxPicture';

export function Materials({ style }: { style: PackageQuery | null }) {
  const load = useLoad(getInformationPackagePackageMaterailBom, style);
  return (
    <Loaded load={load}>
      {(lines) => (
        <MaterialPage
          materials={asList(lines).map(toMaterial)}
          renderPicture={({ imgUrl }) => <BoxPicture url={imgUrl} />}
        />
      )}
    </Loaded>
  );
}

const toMaterial = (line: PackageMaterialLine): Material => ({
  ...line,
  typeKey: line.mtTypeCode ?? '',
  colors: asList(line.materailBomColors),
  amounts: asList(line.materailBomSpecSizeShapes),
});
