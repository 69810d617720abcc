import type { LogisticsTrace } from '@/services/oms/expressBirdAppservice';

import { at, dayOf, pick, shuffle } from './sample';

const couriers = ['李强 13900002018', '王磊 13900002035', '赵敏 0769-85120066'];
const targets = ['杭州萧山', '广州白云', '上海青浦'];

/** Where a parcel has been, the latest last. The couriers have lost sight of every seventeenth. */
export function trackOf(logisticCode: string): LogisticsTrace[] {
  const number = Number(logisticCode.replace(/\D/g, '')) || 0;
  if (number % 17 === 0) return [];
  const chance = shuffle(number % 1_000_000);
  const target = pick(targets, chance);
  const way = [
    `【东莞虎门营业部】已收件，收件员：${pick(couriers, chance >> 2)}`,
    '【东莞虎门营业部】快件已发车，下一站【东莞转运中心】',
    '【东莞转运中心】快件已到达',
    `【东莞转运中心】快件已发车，下一站【${target}转运中心】`,
    `【${target}转运中心】快件已到达`,
    `【${target}营业部】快件已到达`,
    `【${target}营业部】正在派送，派件员：${pick(couriers, (chance >> 2) + 1)}`,
    `【${target}营业部】已签收，签收人：仓库`,
  ];
  const track = way.slice(0, 5 + (chance % 4));
  return track.map((acceptStation, step) => {
    const before = track.length - 1 - step;
    const clock = pick(['17:42:08', '12:27:31', '08:15:44'], before);
    return { acceptStation, acceptTime: `${dayOf(at(-1 - Math.floor(before / 3)))} ${clock}` };
  });
}
