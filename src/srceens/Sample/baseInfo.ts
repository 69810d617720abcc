import type { FactPair } from '@/business/Sample/FactPairs';
import { enabledStates } from '@/components/Status/enabledStates';
import type { ResearchArchiveRecord } from '@/services/developecenter/researchArchive';
import { DATE_FORMAT, formatDate, formatFixNum, formatText } from '@/utils/format';

type Archive = ResearchArchiveRecord | null;

const priceOf = (price: number | null | undefined) => (price ? `${formatFixNum(price, 4)}元` : '-');

/** What everybody wants to know of a sample. */
export const mainFacts = (archive: Archive): FactPair[] => [
  ['来源', formatText(archive?.sourceName)],
  ['品牌', formatText(archive?.brandName)],
  ['年份', formatText(archive?.yearName)],
  ['季节', formatText(archive?.seasonName)],
  ['波段', formatText(archive?.bandName)],
  ['跟单员', formatText(archive?.followManName)],
  ['设计组', formatText(archive?.designGroupName)],
  ['设计师', formatText(archive?.designName)],
  ['性别', formatText(archive?.sex)],
  ['单位', formatText(archive?.unitName)],
];

export const furtherFacts = (archive: Archive): FactPair[] => [
  ['供应商', formatText(archive?.supplierName)],
  ['供应商货号', formatText(archive?.supplierArtNo)],
  ['上市日期', formatDate(archive?.marketTime, DATE_FORMAT)],
  ['关联档案', formatText(archive?.associatedArchives)],
  ['状态', enabledStates.find(({ value }) => value === archive?.isEnable)?.label ?? '-'],
];

export const styleFacts = (archive: Archive): FactPair[] => [
  ['主题', formatText(archive?.theme)],
  ['花板', formatText(archive?.patternInfoName)],
  ['风格', formatText(archive?.styleInfoName)],
  ['廓形', formatText(archive?.profileInfoName)],
  ['系列', formatText(archive?.seriesInfoName)],
  ['成本价', priceOf(archive?.costPrice)],
  ['吊牌价', priceOf(archive?.tagPrice)],
  ['零售价', priceOf(archive?.retailPrice)],
  // The platform has no field for it yet.
  ['倍率', '-'],
  ['执行标准', formatText(archive?.standardRuleName)],
  ['安全类别', formatText(archive?.safeLevelName)],
  ['面料类别', formatText(archive?.fabricTypeName)],
  ['样衣等级', formatText(archive?.sampleGrade)],
  ['链接地址', formatText(archive?.linkUrl)],
  ['成分', formatText(archive?.component)],
  ['设计卖点', formatText(archive?.sellingPoint)],
  ['备注', formatText(archive?.remark)],
];
