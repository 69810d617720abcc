import type {
  PatternAttachment,
  ProofingOrderListItem,
  ProofingSizeInstructe,
  ProofingTechnologyInstructe,
} from '@/services/developecenter/proofingOrder';
import type { SizeInstructeSize } from '@/services/developecenter/standardInfoPackage';
import type { StoredFile } from '@/services/types';

import { storedPicture } from './files';
import { chanceOf } from './proofingSkus';
import { at, id } from './sample';

const isBottom = ({ sampleName }: ProofingOrderListItem) => /[裤裙]$/.test(sampleName ?? '');

/** Nobody has written instructions for an order that isn't audited yet. */
const isWritten = ({ auditState }: ProofingOrderListItem) => auditState !== 0;

const day = (days: number, clock: string) => `${at(days, '12:00').slice(0, 10)} ${clock}:00`;

const picture = (order: ProofingOrderListItem, fileName: string, path = order.imgUrl ?? '') =>
  storedPicture(order.id, path, fileName);

const document = (order: ProofingOrderListItem, fileName: string): StoredFile => ({
  id: id('file', order.id, fileName),
  externalUrl: '/oss/',
  filePath: `BizFile/VNWL/Proofing/${fileName}`,
  fileName,
});

export function drawingsOf(order: ProofingOrderListItem): PatternAttachment {
  if (!isWritten(order)) return { files: null, patternAttachmentRemark: '' };
  const chance = chanceOf(order);
  return {
    files:
      chance % 5 === 1
        ? []
        : [
            picture(order, `${order.sampleCode}正面款式图.svg`),
            document(
              order,
              `${order.sampleCode}_${order.sampleName}_1比1纸样排料图_第二次修改.pdf`,
            ),
            document(order, '放码表.docx'),
            picture(order, '面料搭配参考.svg', 'banner-1.svg'),
          ],
    patternAttachmentRemark:
      chance % 3 === 0 ? null : '纸样已含1cm缝份；领口与袖口按净样裁剪，裁片请核对剪口后再缝制。',
  };
}

export const sizesOf = (): SizeInstructeSize[] =>
  ['S', 'M', 'L', 'XL', 'XXL'].map((sizeName) => ({
    sizeId: id('size', sizeName),
    sizeCode: sizeName,
    sizeName,
  }));

/** Position, value in S, step to the next size, tolerance, and how it is measured. */
type Position = [name: string, value: number, step: number, tolerance: number, method: string];

const topPositions: Position[] = [
  ['后中长', 62, 1.5, 1, '后领窝中点垂直量至下摆'],
  ['胸围（腋下2.5cm）', 96, 4, 1, '平铺量两侧缝间距，乘以二'],
  ['肩宽', 38, 1, 0.5, '左右肩点间直线距离'],
  ['袖长', 57.5, 1, 0.5, '肩点沿袖中线量至袖口'],
];
const bottomPositions: Position[] = [
  ['腰围', 66, 4, 1, '腰口平铺量，乘以二'],
  ['臀围', 92, 4, 1, '裆底上7cm平量，乘以二'],
  ['外侧长', 98, 1.5, 1, '腰口沿侧缝量至脚口'],
];

export function sizeInstruction(order: ProofingOrderListItem): ProofingSizeInstructe {
  if (!isWritten(order)) return { sizeInstructeDatas: null, selectedWashType: null };
  const chance = chanceOf(order);
  const isWashed = chance % 2 === 0;
  // The platform doesn't sort its values.
  const sizes = [...sizesOf().entries()].reverse();
  const positions = isBottom(order) ? bottomPositions : topPositions;
  return {
    gradingMan: '许文静',
    gradingTime: day(-4, '16:20'),
    patternMan: chance % 3 === 0 ? null : '江一帆',
    measurementUnit: 1,
    selectedWashType: isWashed ? [1, 2] : [],
    sizeInstructeDatas: positions.map(([measuringPosition, value, step, tolerance, method], i) => ({
      measuringPosition,
      measuringMethod: method,
      errorRangePlus: tolerance,
      errorRangeMinus: tolerance,
      differentRange: step,
      samplePlateValue: value,
      instructeDataDetails: (isWashed ? [1, 2] : [null]).flatMap((washType) =>
        sizes.map(([place, { sizeId, sizeCode }]) => ({
          id: id('measure', order.id, i, sizeCode, washType ?? 0),
          sizeId,
          sizeCode,
          // The largest size is still to be measured after washing.
          sizeData:
            washType === 2 && place === 4
              ? null
              : Math.round((value + place * step) * (washType === 2 ? 0.98 : 1) * 10) / 10,
          washType,
          sizeInstructeDataId: id('position', order.id, i),
        })),
      ),
    })),
    files: chance % 3 === 0 ? null : [picture(order, '度量方法.svg')],
  };
}

type Leaf = { text: string; bold?: boolean; markRed?: boolean };

const toParagraphs = (lines: (string | Leaf[])[]) =>
  lines.map((line) => ({
    type: 'paragraph',
    children: typeof line === 'string' ? [{ text: line }] : line,
  }));

const cutting = toParagraphs([
  [{ text: '1/面料有倒顺毛，' }, { text: '全部裁片须同一方向排料。', bold: true, markRed: true }],
  '2/松布24小时后裁剪，每匹布先量门幅再排料。',
  '3/前后片侧缝对格，口袋与大身对格，误差不超过0.2cm。',
  '4/领面、袖口用同一匹布，裁片按匹编号。',
  '5/粘衬部位：领面、门襟、袖口；压烫温度135℃，时间12秒。',
  '6/剪口深0.4cm，不得漏打。',
  '7/样衣裁片保留余料两块，每块不小于30cm×30cm，随样衣交回。',
  '8/裁剪完成后拍照，并在系统中报工。',
]);

const acceptance = toParagraphs([
  '1/成衣尺寸按尺寸指示表验收。',
  [{ text: '2/领口平服，左右对称，' }, { text: '不得起皱。', bold: true }],
]);

/** Texts are kept as JSON. Some came from an older system and are plain. */
export function processInstruction(order: ProofingOrderListItem): ProofingTechnologyInstructe {
  if (!isWritten(order)) return { cuttingRequirements: '', technologyInstructeCategories: null };
  const chance = chanceOf(order);
  const place = isBottom(order) ? '腰口' : '领口';
  const marker = (seq: number, imageX: number, imageY: number, text: string) => ({
    seq,
    imageX,
    imageY,
    technologyDescription: JSON.stringify({ id: String(seq), desc: toParagraphs([text]) }),
  });
  return {
    technologyMan: '江一帆',
    technologyTime: day(-3, '10:05'),
    cuttingRequirements:
      chance % 4 === 1 ? '按封样裁剪。\n面料缩水率3%，已加入纸样。' : JSON.stringify(cutting),
    subsequentProcess: null,
    acceptanceCriteria: chance % 3 === 0 ? '[]' : JSON.stringify(acceptance),
    technologyInstructeCategories: [
      {
        seq: 1,
        technologyCategory: '针距',
        technologyDescription: JSON.stringify(
          toParagraphs(['明线每3cm不少于11针，暗线每3cm不少于13针。']),
        ),
      },
      {
        seq: 2,
        technologyCategory: '用线',
        technologyDescription: '面线、底线均用402涤纶线，顺大身色。',
      },
      { seq: 3, technologyCategory: '洗水', technologyDescription: null },
    ],
    technologyInstructeImages: [
      {
        imgFile: picture(order, '正面工艺图.svg'),
        technologyInstructeImageDetails: [
          marker(1, 104, 48, `${place}包边宽0.6cm，止口压0.1cm明线。`),
          marker(2, 66, 120, '侧缝五线锁边后合缝，缝份倒向后片。'),
          marker(3, 104, 172, '下摆折边2cm，双针车线，起止针在侧缝处重叠2cm。'),
        ],
      },
      {
        imgFile: picture(order, '背面工艺图.svg'),
        technologyInstructeImageDetails: [marker(1, 104, 60, '后中车主唛，四角打结。')],
      },
      { imgFile: picture(order, '系列参考.svg', 'banner-2.svg') },
    ],
    technologyInstructeAttachmentRegions: [
      { files: [document(order, `${order.sampleCode}工艺单.pdf`), picture(order, '封样.svg')] },
    ],
  };
}
