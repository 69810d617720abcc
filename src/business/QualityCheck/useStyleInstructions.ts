import {
  getStandardInfoPackageIdTechnologyInstructeByLinkId,
  getStandardInfoPackageSizeInstructeByProductIdProductId,
  getStandardInfoPackageSizeInstructeSizesLinkId,
} from '@/services/developecenter/standardInfoPackage';
import { useLoad } from '@/utils/useLoad';

/** How a style measures and how it is made. The first reply leads to the other two. */
export function useStyleInstructions(productId: string | null | undefined) {
  const size = useLoad(
    getStandardInfoPackageSizeInstructeByProductIdProductId,
    productId ? { productId } : null,
  );
  const linkId = size.data?.linkId;
  return {
    size,
    sizes: useLoad(getStandardInfoPackageSizeInstructeSizesLinkId, linkId ? { linkId } : null),
    technology: useLoad(
      getStandardInfoPackageIdTechnologyInstructeByLinkId,
      linkId ? { id: linkId } : null,
    ),
  };
}

export type StyleInstructions = ReturnType<typeof useStyleInstructions>;
