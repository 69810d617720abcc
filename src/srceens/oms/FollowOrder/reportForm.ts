import { sumBy } from 'es-toolkit';

import { byColour } from '@/business/Production/byColour';
import { isFilling, type Sourced } from '@/business/Production/filling';
import type { FormFile } from '@/components/FilePicker/uploads';
import type {
  FollowUpSkuInfo,
  NodeReportProgress,
  ReportProgressRequest,
  ReportSkuRecord,
} from '@/services/oms/productionFollowUp';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

/** The empty text once it was cleared. */
type Quantity = number | '' | null | undefined;

export type ReportForm = Sourced & {
  /** What the row of the node shows. It can be cleared. */
  node?: string;
  /** One quantity for each SKU of the follow-up, in the same order. */
  skus: Quantity[];
  /** One quantity for each colour, in the order of `coloursOf`. */
  colours: Quantity[];
  totalQuantity?: Quantity;
  reportTime?: string;
  /** Missing as long as nobody has touched it, as is the remark. */
  isCompleted?: boolean;
  remark?: string;
  files: FormFile[];
};

type Section = 'skus' | 'colours' | 'totalQuantity' | 'reportTime';

const every: Section[] = ['skus', 'colours', 'totalQuantity', 'reportTime'];
const sections: Record<number, Section[] | undefined> = {
  1: ['skus'],
  2: ['colours'],
  3: ['totalQuantity'],
  4: ['reportTime'],
  5: ['skus', 'reportTime'],
  6: ['colours', 'reportTime'],
  7: ['totalQuantity', 'reportTime'],
};

/** What a node asks for. A way of reporting that nobody knows asks for everything. */
export const sectionsOf = (method: number | null | undefined): Section[] =>
  sections[method ?? 0] ?? every;

export const coloursOf = (skus: readonly FollowUpSkuInfo[]) => byColour(skus, ({ color }) => color);

type Line = { color: string | null; quantity?: number | null };

/** What a data source says: one line for each SKU, in their order. */
export const filledFrom = (lines: readonly Line[], skus: readonly FollowUpSkuInfo[]) => ({
  skus: skus.map((_, place) => lines[place]?.quantity ?? ''),
  colours: coloursOf(skus).map(({ code }) =>
    piecesOf(lines.filter(({ color }) => color === code).map(({ quantity }) => quantity)),
  ),
  totalQuantity: piecesOf(lines.map(({ quantity }) => quantity)),
});

/** A stored report, to be changed. It has no lines for the SKUs without pieces. */
export function formOfReport(
  { reportRecord: report, ...node }: NodeReportProgress,
  skus: readonly FollowUpSkuInfo[],
): ReportForm {
  const asked = sectionsOf(node.reportingMethod);
  const lines = asList(report?.skuRecords);
  const ofColours = coloursOf(skus).map(({ code }) => {
    const own = lines.filter(({ color }) => color === code);
    // If the report has both, the colour's line stands behind those of its sizes.
    return asked.includes('skus') ? own.at(-1) : own[0];
  });
  const ofSkus = asked.includes('colours')
    ? lines.filter((line) => !ofColours.includes(line))
    : lines;
  return {
    node: node.productionNodeId,
    chosenId: node.productionNodeId,
    skus: skus.map(({ sku }, place) => lineOf(ofSkus, sku, place)?.quantity),
    colours: ofColours.map((line) => line?.quantity),
    totalQuantity: report?.totalQuantity,
    reportTime: phoneTime(report?.reportTime, DATE_TIME_FORMAT),
    isCompleted: node.isCompleted,
    remark: report?.remark ?? undefined,
    files: asList(report?.filePaths).map((url) => ({ uri: url, url })),
  };
}

const lineOf = (lines: ReportSkuRecord[], sku: string, place: number) =>
  lines.find((line) => line.sku === sku) ?? (lines[place]?.sku ? undefined : lines[place]);

const piecesOf = (quantities: readonly Quantity[]) =>
  sumBy(quantities, (quantity) => Number(quantity) || 0);

/** What is said when a report can't be sent yet. */
export function missingIn(form: ReportForm, asked: readonly Section[], skuCount: number) {
  if (!form.node) return '请填写汇报节点';
  if (isFilling(form)) return '汇报数量尚未加载';
  const hasNo = (section: 'skus' | 'colours') =>
    asked.includes(section) && (skuCount === 0 || piecesOf(form[section]) === 0);
  if (hasNo('skus') || hasNo('colours')) return '请填写汇报数量';
  if (asked.includes('totalQuantity') && !form.totalQuantity) return '请填写总数量';
  if (asked.includes('reportTime') && !form.reportTime) return '请填写汇报时间';
  return undefined;
}

type Beside = {
  asked: readonly Section[];
  skus: readonly FollowUpSkuInfo[];
  filePaths: string[];
  /** Of the report that is changed. */
  id?: string;
};

export function toRequest(
  form: ReportForm,
  { asked, skus, filePaths, id }: Beside,
): ReportProgressRequest {
  const ofSkus = skus.flatMap((sku, place) => {
    const quantity = Number(form.skus[place]) || 0;
    return quantity > 0 ? { ...sku, quantity } : [];
  });
  // The pieces of a colour are sent with its first SKU. Unlike with single SKUs, 0 is sent as well.
  const ofColours = coloursOf(skus).flatMap(({ places }, place) => {
    const quantity = form.colours[place] ?? '';
    return quantity === '' ? [] : { ...skus[places[0]], quantity: Number(quantity) };
  });
  return {
    productionNodeId: form.chosenId ?? '',
    remark: form.remark,
    isCompleted: form.isCompleted,
    skuRecords: [
      ...(asked.includes('skus') ? ofSkus : []),
      ...(asked.includes('colours') ? ofColours : []),
    ],
    filePaths,
    id,
    totalQuantity: asked.includes('totalQuantity') ? Number(form.totalQuantity) : undefined,
    reportTime: asked.includes('reportTime') ? form.reportTime : undefined,
  };
}
