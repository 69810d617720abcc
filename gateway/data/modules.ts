import type { RoleModule, RoleSystem } from '@/services/permissioncenter/productModule';
import type { HomeModule } from '@/services/permissioncenter/userHomePageModule';

import { userId, type Tenant, brand } from './people';
import { id } from './sample';

/** First the group, then its modules: name, route, glyph. */
const modules: Record<Tenant['side'], [string, string, [string, string, string][]][]> = {
  SCM: [
    [
      '样衣开发',
      'menu-sheji',
      [
        ['打样需求', 'proofing', 'dayangxuqiu'],
        ['样衣档案', 'sample', 'yangyidangan'],
        ['样衣借还', 'sampleClothes', 'yangyijiehuan'],
        ['内审会', 'planCenter', 'menu-neishenhui'],
      ],
    ],
    [
      '质量管理',
      'menu-zhijian',
      [
        ['成品质检', 'finishProduct', 'chengpinzhijian'],
        ['产前样质检', 'prenatalQualityCheck', 'chanqianyangzhijian'],
        ['样衣质检', 'sampleQuality', 'yangyizhijian'],
      ],
    ],
    [
      '生产协同',
      'menu-dingdan',
      [
        ['订单跟进', 'orderFollow', 'dingdangenjin'],
        ['供应商档案', 'supplier', 'gongyingshangxinxi'],
      ],
    ],
    ['财务管理', 'menu-caiwu', [['应付对账', 'reconciliationPayable', 'menu-yingfuzhangdan']]],
  ],
  OMS: [
    [
      '订单协同',
      'menu-dingdan',
      [
        ['接单中心', '/oms/takeOrder', 'jiedanzhongxin'],
        ['订单跟进', '/oms/followOrder', 'dingdangenjin1'],
        ['生产日历', '/oms/calendar', 'shengchanrili'],
      ],
    ],
    [
      '送货退货',
      'menu-cangchu',
      [
        ['预约送货', '/oms/appointDeliver', 'yuyuesonghuo'],
        ['成品退货', '/oms/returnGoods', 'chengpintuihuo'],
      ],
    ],
    [
      '财务与客户',
      'menu-caiwu',
      [
        ['财务对账', '/oms/financialReconciliation', 'duizhangdan'],
        ['我的客户', '/oms/supplier', 'wodekehu'],
      ],
    ],
  ],
};

const systemNames = { SCM: '供应链管理', OMS: '供应商协同' };

export function roleSystems({ side, code }: Tenant): RoleSystem[] {
  const toModule = (name: string, url: string, icon: string, parentId: string | null) => ({
    id: id('module', side, name),
    parentId,
    moduleName: name,
    moduleIcon: `vnweb-${icon}`,
    moduleUrl: url,
    children: [] as RoleModule[],
  });
  return [
    {
      systemProductId: id('product', side),
      systemProductName: systemNames[side],
      systemProductKey: side,
      systemId: id('system', code),
      roleModules: modules[side].map(([groupName, icon, members]) => {
        const group = toModule(groupName, '', icon, null);
        group.children = members.map(([name, url, glyph]) => toModule(name, url, glyph, group.id));
        return group;
      }),
    },
  ];
}

/** The quick apps that each user has chosen; who has chosen none gets them all. */
export function homeModules(): Map<string, HomeModule[]> {
  const chosen = ['打样需求', '订单跟进', '成品质检', '样衣借还', '应付对账', '供应商档案'];
  return new Map([
    [
      userId(brand, '林晓'),
      chosen.map((name, index) => ({ moduleId: id('module', 'SCM', name), index })),
    ],
  ]);
}
