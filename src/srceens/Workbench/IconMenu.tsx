import { WebIcon } from '@/components/Icon/Icon';
import type { WebIconName } from '@/components/Icon/glyphs';
import { color } from '@/components/theme';

type Look = [glyph: WebIconName, color: string];

const looks = new Map<string, Look>([
  ['sample', ['yangyidangan', color.success]],
  ['proofing', ['dayangxuqiu', color.info]],
  ['orderFollow', ['dingdangenjin', color.warning]],
  ['supplier', ['gongyingshangxinxi', color.warning]],
  ['finishProduct', ['chengpinzhijian', color.info]],
  ['sampleQuality', ['yangyizhijian', color.success]],
  ['prenatalQualityCheck', ['chanqianyangzhijian', color.success]],
  ['reconciliationPayable', ['menu-yingfuzhangdan', color.success]],
  ['planCenter', ['menu-neishenhui', color.warning]],
  ['sampleClothes', ['yangyijiehuan', color.info]],
  ['/oms/calendar', ['shengchanrili', color.info]],
  ['/oms/takeOrder', ['jiedanzhongxin', color.warning]],
  ['/oms/financialReconciliation', ['jiedanzhongxin', color.warning]],
  ['/oms/followOrder', ['dingdangenjin1', color.success]],
  ['/oms/appointDeliver', ['yuyuesonghuo', color.info]],
  ['/oms/returnGoods', ['chengpintuihuo', color.success]],
]);

const otherLook: Look = ['menu-gongyingshang', color.warning];

/** The glyph of a module, by the route that the module opens. */
export function IconMenu({ url }: { url: string }) {
  const [glyph, tint] = looks.get(url) ?? otherLook;
  return <WebIcon name={glyph} size={32} color={tint} />;
}
