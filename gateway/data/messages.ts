import type { InstantMessage } from '@/services/messagecenter/instantMessage';
import type { MessageObject } from '@/services/messagecenter/messageSession';

import { busyGroup } from './busyGroup';
import { brand, maker, userId, type Tenant } from './people';
import { notices } from './notices';
import { proofingOrders } from './proofingOrders';
import { quietTalks } from './quietTalks';
import { at, id, pick } from './sample';

export type Message = {
  /** Grows over all conversations, so that "everything since" has a meaning. */
  number: number;
  /** Missing in the platform's own messages. */
  senderId?: string;
  detail: string;
  title?: string;
  sentAt: string;
  mentions: string[];
  extraData?: InstantMessage['extraData'];
};

export type Conversation = Pick<MessageObject, 'extraProperties'> & {
  id: string;
  /** 1 person, 2 group, 3 system, 4 about a record, 5 to do, 6 approval, 7 announcement. */
  type: string;
  /** A talk of two has no name of its own: each sees the other's. */
  name?: string;
  avatar?: string;
  memberIds: string[];
  /** Up to which message each member has read, by user id. */
  read: Record<string, number>;
  messages: Message[];
};

export type Line = [
  days: number,
  clock: string,
  sender: string,
  detail: string,
  more?: Partial<Message>,
];

/** How many of yesterday's last messages nobody has read yet, by type; otherwise one. */
const unread: Record<string, number> = { 2: 3, 3: 0 };

/** The messages stand in the order in which they were sent. */
export function conversations(): Conversation[] {
  const [order, another] = proofingOrders().slice(20);
  const notice = notices()[0];
  const mention = (name: string) =>
    `<span class="mention" data-id="${userId(brand, name)}">@${name}</span>`;
  const mentions = [userId(brand, '林晓')];
  const work = proofingOrders()
    .slice(30, 76)
    .map(({ proofingCode, sampleName, proofingStateValue }, i): Line => {
      const sender = pick(['江一帆', '郑凯', '罗敏', '唐悦', '苏雨桐'], i);
      const clock = `${9 + (i % 9)}:${15 + (i % 40)}`.padStart(5, '0');
      return [i - 48, clock, sender, `${proofingCode} ${sampleName}：${proofingStateValue}`];
    });

  const all = [
    talk(
      brand,
      '1',
      ['林晓', '苏雨桐'],
      [
        [-2, '15:02', '苏雨桐', '林晓，秋季那件西装外套的复样什么时候能出来？'],
        [-2, '15:06', '林晓', '版师说明天上午裁剪，后天下午可以看样。'],
        [-2, '15:07', '苏雨桐', '好的，领子按这张图改，驳头再宽一点。'],
        [-2, '15:08', '苏雨桐', '<p><img src="/pictures/jacket-4.svg" alt="领型参考.jpg" /></p>'],
        [-1, '17:40', '苏雨桐', '辅料那边确认了吗？纽扣我想换成牛角扣。'],
      ],
    ),
    talk(
      brand,
      '2',
      ['林晓', '苏雨桐', '江一帆', '郑凯', '罗敏', '唐悦', '周敏'],
      [
        ...work,
        [-1, '16:20', '周敏', `${mention('林晓')} 明天内审会的样衣请提前挂好。`, { mentions }],
        [-1, '16:32', '唐悦', '面料已经到齐，今天可以全部开裁。'],
      ],
      { name: '秋冬开发群' },
    ),
    talk(brand, '2', ['林晓', '吴珊', '唐悦', '沈佳', '高远', '谢婷'], busyGroup(), {
      name: '大货跟进群',
    }),
    talk(
      brand,
      '4',
      ['林晓', '江一帆', '唐悦'],
      [
        [-3, '10:12', '江一帆', '这单的纸样已经完成，麻烦确认尺寸。'],
        [-3, '11:05', '林晓', '胸围放 1 厘米，其余没有问题。'],
        [-1, '09:48', '唐悦', `${mention('林晓')} 里料缺 2 米，今天下午补到。`, { mentions }],
      ],
      {
        name: `打样单 ${order.proofingCode}`,
        extraProperties: {
          name: `[${order.sampleCode}]${order.sampleName}`,
          url: `/proofing/detail/${order.id}`,
        },
      },
    ),
    talk(
      brand,
      '5',
      ['林晓'],
      [
        [-2, '09:00', '', `打样单 ${another.proofingCode} 待指派，请及时处理。`],
        [-1, '09:00', '', '今天有 3 件样衣到期未归还。'],
      ],
      { name: '待办提醒' },
    ),
    talk(
      brand,
      '6',
      ['林晓'],
      [
        [
          -4,
          '14:10',
          '',
          '',
          {
            title: '采购订单审批',
            extraData: {
              ui: { 申请人: '吴珊', 供应商: '锦程制衣', 金额: '¥128,600.00' },
              workflowStatus: 3,
              canApproval: false,
            },
          },
        ],
        [
          -1,
          '13:25',
          '',
          '',
          {
            title: '付款申请审批',
            extraData: {
              ui: { 申请人: '谢婷', 收款方: '禾田纺织', 金额: '¥36,480.00', 说明: '面料尾款' },
              workflowStatus: 2,
              canApproval: true,
            },
          },
        ],
      ],
      { name: '审批通知' },
    ),
    talk(
      brand,
      '3',
      ['林晓'],
      [
        [
          -5,
          '18:00',
          '',
          '系统将于今晚 23:00 至 23:30 升级，\n期间请勿提交单据。',
          { title: '系统维护' },
        ],
        [
          -2,
          '11:20',
          '',
          '',
          {
            title: '打样需求导出',
            extraData: {
              ui: { 文件: '打样需求.xlsx', 条数: '268' },
              operationType: 1,
              stepStatus: 2,
              fileUrl: '/pictures/banner-1.svg',
            },
          },
        ],
        [
          -2,
          '11:25',
          '',
          '',
          { title: '样衣档案导出', extraData: { operationType: 1, stepStatus: 1 } },
        ],
      ],
      { name: '系统消息' },
    ),
    talk(
      maker,
      '1',
      ['陈国栋', '黄美玲'],
      [
        [-1, '10:30', '黄美玲', '陈经理，客户问连衣裙那单能不能提前两天交货。'],
        [-1, '10:41', '陈国栋', '我跟厂长确认一下产能，中午前回复。'],
        [-1, '14:05', '黄美玲', '客户在等回复，麻烦尽快。'],
      ],
    ),
    talk(
      maker,
      '2',
      ['陈国栋', '黄美玲', '吴建华', '孙强'],
      [
        [-3, '08:50', '吴建华', '二车间今天开始缝制大衣，预计五天完成。'],
        [-2, '16:15', '孙强', '第一批 300 件已入库，可以预约送货。'],
        [-1, '17:20', '吴建华', '裁剪有 12 片色差，已安排补裁。'],
      ],
      { name: '生产协调群' },
    ),
    talk(
      maker,
      '3',
      ['陈国栋'],
      [
        [
          -1,
          '08:30',
          '',
          'Varnelo未来 下达了 2 张新的采购订单，请在 24 小时内接单。',
          { title: '新订单提醒' },
        ],
      ],
      { name: '订单通知' },
    ),
    ...[[brand, '林晓'] as const, [maker, '陈国栋'] as const].map(([tenant, name]) =>
      talk(
        tenant,
        '7',
        [name],
        [
          [
            -1,
            '09:35',
            '',
            '',
            {
              title: notice.title,
              extraData: {
                id: notice.id,
                publishDateTime: notice.publishDateTime,
                description: notice.description,
                cover: notice.cover,
              },
            },
          ],
        ],
        { name: '公告' },
      ),
    ),
    ...quietTalks().map((parts) => talk(brand, ...parts)),
  ];

  const messages = all.flatMap((conversation) => conversation.messages);
  messages.sort((a, b) => a.sentAt.localeCompare(b.sentAt));
  messages.forEach((message, i) => (message.number = i + 1));
  for (const { type, messages, memberIds, read } of all) {
    const isNew = messages.at(-1)!.sentAt >= at(-1);
    const lastRead = messages.at(isNew ? -1 - (unread[type] ?? 1) : -1)?.number ?? 0;
    for (const memberId of memberIds) read[memberId] = lastRead;
  }
  return all;
}

function talk(
  tenant: Tenant,
  type: string,
  names: string[],
  lines: Line[],
  more: Partial<Conversation> = {},
): Conversation {
  return {
    id: id('conversation', tenant.code, type, more.name ?? names.join()),
    type,
    memberIds: names.map((name) => userId(tenant, name)),
    read: {},
    messages: lines.map(([days, clock, sender, detail, extra]) => ({
      number: 0,
      senderId: sender ? userId(tenant, sender) : undefined,
      detail,
      sentAt: at(days, clock),
      mentions: [],
      ...extra,
    })),
    ...more,
  };
}
