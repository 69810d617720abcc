import { setTimeout as delay } from 'node:timers/promises';

import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react-native';
import clipboard from 'expo-clipboard/build/ExpoClipboard';
import { OrientationLock } from 'expo-screen-orientation';
import orientation from 'expo-screen-orientation/build/ExpoScreenOrientation';
import { DeviceEventEmitter, Platform } from 'react-native';

import { copyText } from '@/device/clipboard';
import { holdLandscape } from '@/device/orientation';

import { samplePassword } from '../../gateway/data/people';
import { proofingOrders } from '../../gateway/data/proofingOrders';
import { startApp } from './app';

// Every screen is compiled when it first opens.
jest.setTimeout(600_000);
configure({ asyncUtilTimeout: 120_000 });

const button = (name: string | RegExp) => screen.findByRole('button', { name });
const press = async (name: string | RegExp) => {
  await button(name);
  // A page takes no touches while it opens, and may have been drawn anew since.
  await delay(400);
  fireEvent.press(await button(name));
};
const tell = (event: string, value?: object) => act(() => DeviceEventEmitter.emit(event, value));

test('a phone is used from the first start to the sign-out', async () => {
  const { platform, router, open } = await startApp();
  open();

  await press('同意');
  fireEvent.changeText(await screen.findByPlaceholderText('用户名/手机号/邮箱'), 'linxiao');
  fireEvent.changeText(screen.getByPlaceholderText('请输入密码'), samplePassword);
  await press('登录');

  await press(/秋冬开发群/);
  fireEvent.changeText(await screen.findByLabelText('消息'), '明天见');
  await press('发送');
  await waitFor(() => expect(platform.sent('send')).toHaveProperty('content.detail', '明天见'));

  tell('ConnectEvent', { connectEnable: true });
  await waitFor(() =>
    expect(platform.received.some(({ path }) => path.endsWith('/phone-1'))).toBe(true),
  );

  const order = platform.data(proofingOrders).find(({ auditState }) => auditState === 3)!;
  act(() => router.push(`/proofing/detail/${order.id}`));
  await screen.findByText(order.proofingCode);
  await press('指派');
  await button(/^指派组/);
  if (Platform.OS === 'android') {
    tell('hardwareBackPress');
    await waitFor(() => expect(screen.queryByRole('button', { name: /^指派组/ })).toBeNull());
    expect(screen.getByText(order.proofingCode)).toBeVisible();
  }

  act(() => router.push('/basicSetting'));
  await press('退出登录');
  await press('确定');
  await screen.findByPlaceholderText('请输入密码');
  screen.unmount();
  await platform.close();
});

test('a text is copied', async () => {
  await copyText('SF1234567890');
  expect(clipboard.setStringAsync).toHaveBeenCalledWith('SF1234567890', {});
});

test('the screen is turned back upright, whenever the phone has answered', () => {
  const release = holdLandscape();
  release();
  expect(jest.mocked(orientation.lockAsync).mock.calls).toEqual([
    [OrientationLock.LANDSCAPE_RIGHT],
    [OrientationLock.PORTRAIT_UP],
  ]);
});
