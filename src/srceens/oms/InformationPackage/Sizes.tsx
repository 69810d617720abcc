import { SizePage } from '@/business/TechPack/SizePage';
import { toSizeLines } from '@/business/TechPack/sizes';
import { useMeasurementUnit } from '@/business/TechPack/useMeasurementUnit';
import { Loaded } from '@/components/Empty/Loaded';
import {
  getInformationPackageSizeInstructe,
  type PackageQuery,
  type PackageSizeInstruction,
} from '@/services/oms/informationPackage';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

export function Sizes({ style }: { style: PackageQuery | null }) {
  const load = useLoad(getInformationPackageSizeInstructe, style);
  const unit = useMeasurementUnit(load.data?.measurementUnit);
  return (
    <Loaded load={load}>
      {(instruction) => (
        <SizePage
          gradingMan={instruction?.gradingManUser}
          gradingTime={instruction?.gradingTime}
          patternMan={instruction?.patternMan}
          unit={unit}
          positions={positionsOf(instruction)}
          files={asList(instruction?.attachments).map(({ url }) => ({ uri: url }))}
        />
      )}
    </Loaded>
  );
}

/** Without measurements there is one nameless position. */
function positionsOf(instruction: PackageSizeInstruction | null) {
  const positions = asList(instruction?.sizeInstructeDatas);
  if (positions.length === 0) return [{ lines: [] }];
  return positions.map((position) => ({
    ...position,
    lines: toSizeLines(instruction?.selectedWashType, asList(position.instructeDataDetails)),
  }));
}
