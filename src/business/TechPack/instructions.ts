import {
  defaultCuttingRequirements,
  defaultSubsequentProcess,
} from '@/components/RichText/defaultTexts';
import type { TechnologyInstructe } from '@/services/developecenter/standardInfoPackage';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';

import type { Instruction } from './InstructionCard';
import type { MarkedPicture } from './InstructionPicture';
import { readRichText } from './richText';

/** What is to be heeded in cutting and finishing, and by what the goods are accepted. */
export const toInstructions = ({
  cuttingRequirements: cutting,
  subsequentProcess: finishing,
  acceptanceCriteria: acceptance,
}: TechnologyInstructe): Instruction[] => [
  { label: '裁剪要求', desc: cutting ? readRichText(cutting) : defaultCuttingRequirements },
  { label: '后道工序', desc: finishing ? readRichText(finishing) : defaultSubsequentProcess },
  { label: '验收标准', desc: readRichText(acceptance) },
];

export const toMarkedPictures = ({
  technologyInstructeImages,
}: TechnologyInstructe): MarkedPicture[] =>
  asList(technologyInstructeImages).map((image) => ({
    url: addressOf(image.imgFile),
    markers: image.technologyInstructeImageDetails,
  }));
