import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';

import { id } from './sample';

/** Groups with their values; a value that has others below it is written with them. */
const groups: Record<string, string | Record<string, string>> = {
  Brand: 'VARNELO VARNELO-LAB VARNELO-KIDS',
  Year: '2025年 2026年 2027年 2028年',
  Season: '春季 夏季 秋季 冬季',
  Band: '一波段 二波段 三波段 四波段 五波段 六波段',
  Color: '奶油白 雾霾蓝 焦糖棕 鼠尾草绿 藏青 豆沙粉 炭灰 姜黄 酒红 天空蓝 橄榄绿 丁香紫',
  TemplateType: '初样 复样 产前样 销售样 拍照样',
  ProofingMethod: '内部打样 外发打样 供应商打样',
  ProofingReviewResults: '通过 修改后通过 复版 取消款式',
  IssueType: {
    版型问题: '肩宽偏大 领口不服帖 袖山起皱 前后片不平衡',
    工艺问题: '线迹不匀 拼缝起拱 下摆不齐 锁眼毛边',
    面辅料问题: '面料色差 缩水偏大 纽扣易脱落 拉链不顺',
    尺寸问题: '胸围超差 衣长超差 袖长超差',
  },
  ProductIaType: '企划评审 设计评审 样衣评审 订货评审',
  ProductionNode: '面料到厂 裁剪 缝制 后道 尾查 包装入库',
  OrderType: '首单 追单 返单 加急单',
  UseType: '主料 配料 里料 辅料 包装',
  QcStage: '首件检验 中期检验 尾期检验',
  QcResult: '已通过 未通过',
  QcProjectGroup: {
    外观: '色差 污渍 破洞 线头 起球',
    工艺: '针距 拼缝 锁眼 钉扣 绱领 绱袖 下摆 熨烫',
    // The last one belongs to both.
    包装: '吊牌 洗水唛 胶袋 装箱 熨烫',
    安全: '断针 利器 绳带长度',
  },
  PaymentMethod: '银行转账 电子承兑汇票 支票 现金',
  PrincipalCompany: '杭州未来服饰有限公司 上海未来品牌管理有限公司',
  SettlementMethod: '月结30天 月结60天 货到付款 预付30%',
  CustomerCategory: '品牌客户 电商客户 外贸客户 批发客户',
  CustomerLevel: 'A级 B级 C级',
  SupplierClassification: '成衣加工 面料供应 辅料供应 印绣花加工',
  SupplierGrade: '战略合作 优质 合格 观察',
};

/** Filters of the app name these two by their ids. */
const fixedIds: Record<string, string> = {
  'QcResult/已通过': '3a0ba1be-a713-a051-9c2a-73c69110d355',
  'QcResult/未通过': '3a0ba209-0317-3e0b-f651-3ec301f8c776',
};

export const basicDataId = (group: string, name: string) =>
  fixedIds[`${group}/${name}`] ?? id('basic data', group, name);

/** What a value brings with it beside its name. */
const settings: Record<string, BasicDataItem['basicDataOtherConfig']> = {
  'ProofingReviewResults/复版': [
    { keyStr: 'ResearchArchiveReviewRecord_IsCreateReTemplate', value: '1' },
  ],
};

/** The dictionary behind pickers and filters, all groups in one list. */
export function basicData(): BasicDataItem[] {
  return Object.entries(groups).flatMap(([group, values]) => {
    const basicDataRootId = id('basic data', group);
    const toItem = (name: string, i: number): BasicDataItem => ({
      id: basicDataId(group, name),
      basicDataName: name,
      basicDataGroupCodeName: group,
      basicDataStatus: 1,
      basicDataSort: i + 1,
      basicDataRootId,
      basicDataOtherConfig: settings[`${group}/${name}`] ?? [],
      attachedBasicData: [],
    });
    if (typeof values === 'string') return values.split(' ').map(toItem);
    return Object.entries(values).map(([name, below], i) => {
      const item = toItem(name, i);
      item.attachedBasicData = below.split(' ').map((lower, j) => ({
        basicDataId: item.id,
        basicDataRootId,
        attachedBasicData: toItem(lower, j),
      }));
      return item;
    });
  });
}
