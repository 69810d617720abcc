import type {
  ResearchArchiveDetail,
  ResearchArchiveSkc,
  ResearchArchiveSku,
} from '@/services/developecenter/researchArchive';
import { asList } from '@/utils/asList';

/** A colour of a sample with its SKUs. */
export type SkuColourGroup = ResearchArchiveSkc & { sizeList: ResearchArchiveSku[] };

type Archive = Pick<ResearchArchiveDetail, 'researchArchiveSkcs' | 'researchArchiveSkus'>;

export const colourGroups = (archive: Archive | null): SkuColourGroup[] =>
  asList(archive?.researchArchiveSkcs).map((colour) => ({
    ...colour,
    sizeList: asList(archive?.researchArchiveSkus).filter(
      ({ colorCode }) => colorCode === colour.colorCode,
    ),
  }));

type Place = {
  offset: number;
  /** How far the list can be scrolled. */
  end: number;
};

/**
 * Which of the groups is looked at, by where each begins: the topmost in sight, or the last one once
 * the list can't be scrolled any further.
 */
export function groupInSight(tops: number[], { offset, end }: Place): number {
  if (end > 0 && offset >= end - 1) return tops.length - 1;
  // The screen rounds the offset to its own pixels, so it may be up to half a point too small.
  return Math.max(0, tops.filter((top) => top <= offset + 1).length - 1);
}
