import { getProductModuleRoleModulesForMobilePlatform } from '@/services/permissioncenter/productModule';
import { getUserHomePageModule } from '@/services/permissioncenter/userHomePageModule';

import { configStore } from './configStore';
import { menuStore, type MenuModule } from './menuStore';

jest.mock('@/services/permissioncenter/productModule');
jest.mock('@/services/permissioncenter/userHomePageModule');

const node = (id: string, ...children: MenuModule[]): MenuModule => ({
  id,
  moduleName: id,
  moduleIcon: `vnweb-${id}vnweb-`,
  moduleUrl: `/${id}`,
  children,
});

const systems = [
  { systemProductKey: 'SCM', systemId: '1', roleModules: [node('a', node('b', node('c')))] },
  { systemProductKey: 'OMS', systemId: '2', roleModules: [node('d', node('e'))] },
  { systemProductKey: 'OMS', systemId: '3', roleModules: null },
];

const load = async (saved: object[]) => {
  jest.mocked(getProductModuleRoleModulesForMobilePlatform).mockResolvedValue(systems as never);
  jest.mocked(getUserHomePageModule).mockResolvedValue(saved as never);
  await menuStore.getState().getProductModuleRoleModules();
  return menuStore.getState().iconList.map(({ id }) => id);
};

test.each([
  { name: 'nothing saved', saved: [], expected: ['b', 'e'] },
  {
    name: 'an order and any depth',
    saved: [
      { moduleId: 'c', index: 1 },
      { moduleId: 'd', index: 0 },
    ],
    expected: ['d', 'c'],
  },
  { name: 'a module that is gone', saved: [{ moduleId: 'x', index: 0 }], expected: ['b', 'e'] },
])('quick apps with $name: $expected', async ({ saved, expected }) => {
  expect(await load(saved)).toEqual(expected);
});

test('quick apps are marked at every depth, icons are glyph names, the last system id counts', async () => {
  await load([{ moduleId: 'c', index: 0 }]);
  const [first] = menuStore.getState().menuList[0].roleModules!;
  expect(first).toMatchObject({ moduleIcon: 'a', isFixed: false });
  expect(first.children![0].children![0]).toMatchObject({ id: 'c', isFixed: true });
  expect(configStore.getState().getHeaderSystemId('OMS')).toBe('3');
});

test('lost quick apps leave the catalogue, and a lost catalogue asks again', async () => {
  menuStore.setState(menuStore.getInitialState(), true);
  jest.mocked(getProductModuleRoleModulesForMobilePlatform).mockResolvedValue(systems as never);
  jest.mocked(getUserHomePageModule).mockRejectedValueOnce('连接错误');
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  await menuStore.getState().completeMenus();
  expect(menuStore.getState()).toMatchObject({ menuList: [{}, {}, {}], saved: null });

  jest.mocked(getUserHomePageModule).mockResolvedValue([]);
  await menuStore.getState().completeMenus();
  expect(menuStore.getState().iconList).toHaveLength(2);
});

test('apps that are being chosen survive a load that nobody has asked for', async () => {
  await load([]);
  const editMenuList = menuStore.getState().iconList.slice(1);
  menuStore.setState({ editMenuList, lastLoad: null });
  await menuStore.getState().completeMenus();
  expect(menuStore.getState().editMenuList).toBe(editMenuList);
  await load([]);
  expect(menuStore.getState().editMenuList).toHaveLength(2);
});

test('a failed load keeps what was there', async () => {
  await load([]);
  jest.mocked(getUserHomePageModule).mockRejectedValue('500: 访问服务失败');
  await expect(menuStore.getState().getProductModuleRoleModules()).rejects.toBe(
    '500: 访问服务失败',
  );
  expect(menuStore.getState().iconList).toHaveLength(2);
});
