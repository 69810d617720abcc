import type { Line } from './messages';
import { pick, shuffle } from './sample';

const said = [
  '第{n}批裁片已经送到二车间，今天下午上线。',
  '收到。',
  '质检抽了 {n} 件，问题主要在袖口线头，已经让车间返修。返修完成后再抽一次，没有问题就可以装箱。',
  '这批吊牌的条码和系统里的不一致，麻烦核对一下：\n1. 款号\n2. 颜色\n3. 尺码',
  '好的，我核对完发给你。',
  '面料到货 {n} 匹，缸差在范围内。',
  '<p>洗后缩率 <strong>1.8%</strong>，可以开裁。</p>',
  '明天上午能出 {n} 件吗？客户那边在催，最好先发一部分。',
  '没问题，先发现货，剩下的周五补齐。',
  '<p><img src="/pictures/coat-{p}.svg" alt="车间照片.jpg" /></p>',
];

const people = ['吴珊', '唐悦', '沈佳', '高远', '谢婷', '林晓'];

/** A group that has talked on every day of the last months: 2,000 messages. */
export function busyGroup(): Line[] {
  const perDay = 20;
  const days = 100;
  return Array.from({ length: perDay * days }, (_, i) => {
    const minutes = 8 * 60 + 30 + (i % perDay) * 28;
    const clock = [Math.floor(minutes / 60), minutes % 60]
      .map((part) => String(part).padStart(2, '0'))
      .join(':');
    const text = pick(said, shuffle(i))
      .replace('{n}', String(20 + (shuffle(i) % 180)))
      .replace('{p}', String(i % 5));
    return [Math.floor(i / perDay) - days, clock, pick(people, shuffle(i + 7)), text];
  });
}
