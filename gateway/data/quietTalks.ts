import type { Conversation, Line } from './messages';
import { proofingOrders } from './proofingOrders';
import { pick, shuffle } from './sample';

type Talk = [type: string, names: string[], lines: Line[], more?: Partial<Conversation>];

const colleagues =
  '周敏 江一帆 唐悦 吴珊 沈佳 罗敏 郑凯 许文静 何思源 叶知秋 高远 方圆 谢婷 陆川'.split(' ');

const exchanges = [
  ['下周的排期我发到你邮箱了，有冲突告诉我。', '看到了，没有冲突。'],
  ['样衣间那件风衣是你借走的吗？', '是的，今天下班前归还。'],
  ['供应商的报价单已经更新，单价降了 3 元。', '好，我按新的单价核算。'],
  ['色卡寄到了，放在你桌上。', '收到，谢谢。'],
];

const remarks = [
  '袖长按意见加 1 厘米，复样周五完成。',
  '主标位置已经确认，可以开裁。',
  '版房反馈驳头太窄，请设计再看一下。',
  '样衣已经寄出，单号发在系统里。',
];

/** What 林晓 has read long ago: a talk with each colleague, and one about every other order. */
export function quietTalks(): Talk[] {
  const withColleagues = colleagues.map((name, i): Talk => {
    const [question, answer] = pick(exchanges, i);
    const day = -3 - i;
    return [
      '1',
      ['林晓', name],
      [
        [day, '10:20', name, question],
        [day, '10:32', '林晓', answer],
      ],
    ];
  });
  const aboutOrders = proofingOrders()
    .filter((_order, i) => i % 20 === 2)
    .slice(1, 19)
    .map(({ id, proofingCode, sampleCode, sampleName }, i): Talk => {
      const maker = pick(['江一帆', '许文静', '郑凯'], shuffle(i));
      return [
        '4',
        ['林晓', maker],
        [[-4 - 2 * i, '15:40', maker, pick(remarks, i)]],
        {
          name: `打样单 ${proofingCode}`,
          extraProperties: {
            name: `[${sampleCode}]${sampleName}`,
            url: `/proofing/detail/${id}`,
          },
        },
      ];
    });
  return [...withColleagues, ...aboutOrders];
}
