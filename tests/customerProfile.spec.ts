import type { Page } from '@playwright/test';

import { authorizations, partnerProfiles } from '../gateway/data/partnerProfiles';
import { refuse } from '../gateway/platform';
import { button, enterAs, expect, hold, test } from './fixtures';

const detail = '/oms/supplier/detail';
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

test.beforeEach(({ page }) => enterAs(page, 'chenguodong'));

test('a new profile whose authorization is refused at first is one profile, with its secret', async ({
  page,
  platform,
}) => {
  const before = platform.data(partnerProfiles).length;
  await page.goto(`${detail}?type=add`);
  await button(page, '保存').tap();
  await expect(page.getByText('请输入客户名称')).toBeVisible();
  await field(page, '客户编码').fill('KH9000');
  await field(page, '客户简称').fill('新客');
  await field(page, '客户全称').fill('新客服饰有限公司');
  await page.getByRole('tab', { name: '协同信息' }).tap();
  await page.getByRole('switch', { name: '是否开启在线协同' }).tap();
  await field(page, 'AppID').fill('app-1');
  await field(page, 'AppSecret').fill('top-secret');
  await expect(field(page, 'AppSecret')).toHaveCSS('-webkit-text-security', 'disc');

  let isFirst = true;
  platform.on('POST /api/openapi/tenant/save-object-authorization-configuration', (_, next) => {
    if (!isFirst) return next();
    isFirst = false;
    return refuse(500, '授权服务繁忙');
  });
  await button(page, '保存').tap();
  await expect(page.getByText('授权服务繁忙')).toBeVisible();
  await expect(field(page, 'AppSecret')).toHaveValue('top-secret');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();

  expect(platform.data(partnerProfiles)).toHaveLength(before + 1);
  const made = platform.data(partnerProfiles).find(({ code }) => code === 'KH9000')!;
  expect(made).not.toHaveProperty('statuz');
  expect(platform.data(authorizations).get(made.id)).toMatchObject({
    appInfoId: 'app-1',
    secret: 'top-secret',
    productKey: 'OMS',
  });

  await page.goto(`${detail}?type=detail&id=${made.id}&tab=1`);
  await expect(page.getByText('app-1')).toBeVisible();
  await expect(page.getByText('••••••••••')).toBeVisible();
  await expect(page.getByText('top-secret')).toHaveCount(0);
});

test('the contact that is deleted is the one that goes', async ({ page, platform }) => {
  const profile = platform
    .data(partnerProfiles)
    .find(({ partnerProfileContacts }) => partnerProfileContacts!.length === 3)!;
  const [first, , third] = profile.partnerProfileContacts!;
  await page.goto('/oms/supplier');
  await page.getByText(profile.code, { exact: true }).tap();
  await button(page, '编辑').tap();
  await field(page, '联系人名称').nth(2).fill('第三人');
  await button(page, '删除第2个联系人').tap();
  await expect(field(page, '联系人名称')).toHaveCount(2);
  await expect(field(page, '联系人名称').nth(1)).toHaveValue('第三人');
  // A new one has nothing of those that were there.
  await button(page, '添加联系人').tap();
  await expect(field(page, '联系人名称').nth(2)).toHaveValue('');
  await expect(field(page, '联系人职位').nth(2)).toHaveValue('');
  await button(page, '删除第3个联系人').tap();
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(platform.sent('modify')).toMatchObject({
    id: profile.id,
    code: profile.code,
    partnerProfileContacts: [first, { ...third, contactName: '第三人' }],
  });
});

test('where a contact says nothing, it takes nothing of one that was deleted', async ({
  page,
  platform,
}) => {
  const profile = platform
    .data(partnerProfiles)
    .find(({ partnerProfileContacts }) => partnerProfileContacts!.length === 2)!;
  const { contactPosition: _, ...second } = profile.partnerProfileContacts![1];
  profile.partnerProfileContacts![1] = second;
  await page.goto(`${detail}?type=edit&id=${profile.id}`);
  await button(page, '删除第1个联系人').tap();
  await button(page, '添加联系人').tap();
  await expect(field(page, '联系人名称')).toHaveCount(2);
  await expect(field(page, '联系人名称').first()).toHaveValue(second.contactName!);
  await expect(field(page, '联系人职位').first()).toHaveValue('');
  await expect(field(page, '联系人名称').nth(1)).toHaveValue('');
  await field(page, '联系人名称').nth(1).fill('新人');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(platform.sent('modify')).toMatchObject({ id: profile.id });
  expect(profile.partnerProfileContacts).toEqual([second, { contactName: '新人' }]);
});

test('a profile that is opened before its last save has ended is shown and changed as that left it', async ({
  page,
  platform,
}) => {
  const save = hold(platform, 'POST /api/oms/partner-profile/modify');
  const [profile] = platform.data(partnerProfiles);
  const card = page.getByText(profile.code, { exact: true }).first();
  await page.goto('/oms/supplier');
  await card.tap();
  await button(page, '编辑').tap();
  await field(page, '客户全称').fill('新名服饰有限公司');
  await button(page, '保存').tap();
  await button(page, '返回').last().tap();
  await card.tap();
  await expect(page.getByText(profile.partnerName!).last()).toBeVisible();
  save();
  await expect(page.getByText('新名服饰有限公司').last()).toBeVisible();
  await button(page, '编辑').tap();
  await expect(field(page, '客户全称')).toHaveValue('新名服饰有限公司');
});

for (const collaborates of [false, true]) {
  const told = collaborates ? '客户档案已保存，协同授权未保存' : '保存成功';
  test(`a new profile of which no id is told is saved once: ${told}`, async ({
    page,
    platform,
  }) => {
    platform.on('POST /api/oms/partner-profile', async (_, next) => {
      await next();
      return null;
    });
    await page.goto('/oms/supplier');
    await button(page, '新增').tap();
    await field(page, '客户编码').fill('KH9000');
    await field(page, '客户简称').fill('新客');
    await field(page, '客户全称').fill('新客服饰有限公司');
    if (collaborates) {
      await page.getByRole('tab', { name: '协同信息' }).tap();
      await page.getByRole('switch', { name: '是否开启在线协同' }).tap();
    }
    await button(page, '保存').tap();
    await expect(page.getByText(told)).toBeVisible();
    await expect(page).toHaveURL(/\/oms\/supplier$/);
    await expect(page.getByText('KH9000')).toBeVisible();
  });
}

test('collaboration that is switched on again has the keys from before, beside what was typed', async ({
  page,
  platform,
}) => {
  const kept = platform.data(authorizations);
  const profile = platform.data(partnerProfiles).find(({ id }) => kept.has(id))!;
  const { synergyId, secret } = kept.get(profile.id)!;
  profile.associationStatuz = false;
  const answer = hold(platform, 'POST /api/openapi/tenant/get-object-authorization-configuration');
  await page.goto(`${detail}?type=edit&id=${profile.id}&tab=1`);
  await page.getByRole('switch', { name: '是否开启在线协同' }).tap();
  await field(page, 'AppID').fill('app-new');
  answer();
  await expect(field(page, 'AppSecret')).toHaveValue(secret!);
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(platform.sent('save-object-authorization-configuration')).toMatchObject({
    id: synergyId,
    appInfoId: 'app-new',
    secret,
  });
});

test('typed keys switch collaboration on, though nobody can say which there were before', async ({
  page,
  platform,
}) => {
  const profile = platform
    .data(partnerProfiles)
    .find(({ id }) => platform.data(authorizations).has(id))!;
  profile.associationStatuz = false;
  let tries = 0;
  platform.on('POST /api/openapi/tenant/get-object-authorization-configuration', () =>
    refuse(500, `授权服务繁忙${(tries += 1)}`),
  );
  await page.goto(`${detail}?type=edit&id=${profile.id}&tab=1`);
  await page.getByRole('switch', { name: '是否开启在线协同' }).tap();
  await field(page, 'AppID').fill('app-new');
  await button(page, '保存').tap();
  // The first refusal answers the switch, the second one the save.
  await expect(page.getByText('授权服务繁忙2')).toBeVisible();
  expect(profile.associationStatuz).toBe(false);
  await field(page, 'AppSecret').fill('new-secret');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(platform.data(authorizations).get(profile.id)).toMatchObject({
    appInfoId: 'app-new',
    secret: 'new-secret',
  });
});
