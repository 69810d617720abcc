import type { NoticeDetail, NoticeType } from '@/services/marketplacecenter/notificationManage';

import { at, id, pick, shuffle } from './sample';

type Notice = NoticeDetail & {
  typeId: string;
  /** 3: published. */
  status: number;
};

const texts: Record<string, [string, string][]> = {
  公司公告: [
    ['关于春节放假及交期安排的通知', '节前最后一批样衣请于放假前五个工作日送达样衣间。'],
    ['新版打样流程正式启用', '评审、指派和交付全部在线完成，纸质流转单停止使用。'],
    ['样衣间搬迁至二号楼三层', '借还样衣请走新的前台，扫码即可登记。'],
    ['关于统一吊牌与洗水唛规范的通知', '即日起新款一律采用新版模板。'],
  ],
  行业资讯: [
    ['再生纤维面料价格连续三月回落', '多家面料厂下调报价，春夏款成本有望下降。'],
    ['明年秋冬流行色发布', '焦糖棕、鼠尾草绿与酒红成为主角。'],
    ['小单快反成为服装供应链新常态', '首单百件、七天返单的模式正在普及。'],
    ['纺织面料展即将开幕', '三千余家面辅料企业参展，可提前在线预约洽谈。'],
  ],
  培训学习: [
    ['成品质检标准解读（第三期）', '用十个实例讲清外观与尺寸的判定。'],
    ['如何写好工艺指示', '让工厂一次看懂，少打一次复样。'],
    ['羊毛大衣版型要点', '肩、袖、领三处决定一件大衣的品质。'],
  ],
  版本更新: [
    ['移动端新增扫码领任务', '扫描打样编码即可开始、暂停和完成任务。'],
    ['对账单支持发票识别', '拍照上传，自动填写发票信息。'],
  ],
  活动预告: [],
};

const typeId = (typeName: string) => id('notice type', typeName);

/** Published from day to day, the newest first. */
export function notices(): Notice[] {
  const all = Object.entries(texts).flatMap(([typeName, entries]) =>
    entries.flatMap(([title, description]) =>
      [0, 1, 2].map((issue) => ({ typeName, title, description, issue })),
    ),
  );
  return all
    .map((entry, i) => ({ ...entry, order: shuffle(i) }))
    .sort((a, b) => a.issue - b.issue || a.order - b.order)
    .map(({ typeName, title, description, issue }, i) => ({
      id: id('notice', title, issue),
      typeId: typeId(typeName),
      typeName,
      status: i === 4 ? 1 : 3,
      title: issue ? `${title}（${pick(['', '第二次发布', '往期回顾'], issue)}）` : title,
      description,
      cover: i % 3 === 1 ? null : `/pictures/banner-${i}.svg`,
      publishDateTime: at(-1 - i * 3, '09:30').slice(0, 10),
      readTotal: 36 + (shuffle(i) % 900),
      content: `<p>${description}</p><p>请相关同事相互转告，如有疑问请联系所在部门负责人。</p><p><img src="/pictures/banner-${i + 7}.svg" alt="${title}" /></p><p>感谢大家的支持与配合。</p>`,
    }));
}

/** Each user's own choice and order of the kinds of notices, by user id. */
export const noticeChoices = () => new Map<string, string[]>();

const firstChoice = Object.keys(texts)
  .filter((name) => name !== '版本更新')
  .map(typeId);

/** All kinds, the shown ones first and in the user's order. */
export function noticeTypes(published: Notice[], shown: string[] = firstChoice): NoticeType[] {
  const all = Object.keys(texts).map((typeName) => ({
    id: id('notice setting', typeName),
    typeId: typeId(typeName),
    typeName,
    show: shown.includes(typeId(typeName)),
    total: published.filter((notice) => notice.typeName === typeName).length,
  }));
  const place = ({ typeId, show }: { typeId: string; show: boolean }) =>
    show ? shown.indexOf(typeId) : Infinity;
  return all
    .sort((a, b) => (place(a) === place(b) ? 0 : place(a) - place(b)))
    .map((type, i) => ({ ...type, seq: i + 1 }));
}
