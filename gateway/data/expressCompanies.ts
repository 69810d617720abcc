import type { ExpressCompany } from '@/services/middlegroundfoundationcenter/expressCompany';

const companies = `
SF 顺丰速运, ZTO 中通快递, YTO 圆通速递, STO 申通快递, YD 韵达速递, JD 京东快递, JTSD 极兔速递,
EMS 邮政特快专递, YZPY 邮政快递包裹, DBL 德邦快递, DBLKY 德邦快运, HTKY 百世快递, BTWL 百世快运,
ANE 安能物流, ANEKY 安能快运, AX 安迅物流, AJ 安捷快递, CNCN 菜鸟速递, CND 承诺达, CJKD 城际快递,
D4PX 递四方速递, DHL DHL国际快递, FAST 快捷快递, FEDEX 联邦快递, GJEYB 国际包裹, GTO 国通快递,
GD 冠达快递, HHTT 天天快递, HOTSCM 鸿桥供应链, HYLSD 好来运快递, HLWL 恒路物流, JAD 捷安达物流,
JGSD 京广速递, JIUYE 九曳供应链, JXD 急先达, JYM 加运美, KYSY 跨越速运, KYWL 跨越物流, LB 龙邦快递,
LHT 联昊通速递, MHKD 民航快递, NFCM 南方传媒物流, PADTF 平安达腾飞, QFKD 全峰快递, QRT 全日通快递,
RFD 如风达, RRS 日日顺物流, RFEX 瑞丰速递, SAD 赛澳递, SURE 速尔快递, SDWL 上大物流, SNWL 苏宁物流,
TNT TNT国际快递, UC 优速快递, UPS UPS国际快递, WXWL 万象物流, WJK 万家康, XBWL 新邦物流, XFEX 信丰物流,
XJ 新杰物流, YCWL 远成物流, YDH 义达国际物流, YFSD 亚风快递, ZJS 宅急送, ZTOKY 中通快运, ZYWL 中邮物流,
5055 吉祥同城配送
`;

export function expressCompanies(): ExpressCompany[] {
  return companies.split(',').map((entry) => {
    const [shipperCode, ...name] = entry.trim().split(' ');
    return { shipperCode, shipperName: name.join(' ') };
  });
}
