import { sortBy } from 'es-toolkit';

import { Loaded } from '@/components/Empty/Loaded';
import { SizePage } from '@/business/TechPack/SizePage';
import { toSizeLines } from '@/business/TechPack/sizes';
import { useMeasurementUnit } from '@/business/TechPack/useMeasurementUnit';
import {
  getProofingOrderSizeInstructeSizesLinkId,
  postProofingOrderGetSizeInstructe,
  type ProofingSizeInstructe,
} from '@/services/developecenter/proofingOrder';
import type {
  InstructeDataDetail,
  SizeInstructeSize,
} from '@/services/developecenter/standardInfoPackage';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

/** The measurements of the sample. The names of its sizes come separately. */
export function SizeIndication({ proofingOrderId }: { proofingOrderId: string }) {
  const order = proofingOrderId || null;
  const load = useLoad(postProofingOrderGetSizeInstructe, order ? { linkId: order } : null);
  const sizes = useLoad(getProofingOrderSizeInstructeSizesLinkId, order ? { linkId: order } : null);
  const unit = useMeasurementUnit(load.data?.measurementUnit);
  return (
    <Loaded load={sizes.isLoading ? { ...load, data: undefined, isLoading: true } : load}>
      {(instruction) => (
        <SizePage
          gradingMan={instruction?.gradingMan}
          gradingTime={instruction?.gradingTime}
          patternMan={instruction?.patternMan}
          unit={unit}
          positions={toPositions(instruction, asList(sizes.data))}
          files={asList(instruction?.files).map((file) => ({ ...file, uri: addressOf(file) }))}
        />
      )}
    </Loaded>
  );
}

/** Without measurements there is one nameless position, which shows the sizes. */
function toPositions(instruction: ProofingSizeInstructe | null, sizes: SizeInstructeSize[]) {
  const positions = asList(instruction?.sizeInstructeDatas);
  if (positions.length === 0) return [{ lines: [{ cells: sizes }] }];
  return positions.map((position) => ({
    ...position,
    lines: toSizeLines(
      instruction?.selectedWashType,
      inListOrder(asList(position.instructeDataDetails), sizes),
    ),
  }));
}

/** Sizes that the list doesn't know come last, without a name. */
function inListOrder(details: InstructeDataDetail[], sizes: SizeInstructeSize[]) {
  const placed = details.map((detail) => {
    const place = sizes.findIndex(({ sizeId }) => sizeId === detail.sizeId);
    return { ...detail, sizeName: sizes[place]?.sizeName, place: place < 0 ? Infinity : place };
  });
  return sortBy(placed, ['place']);
}
