import { Platform } from 'react-native';

import { globalStore } from '@/store/globalStore';

import { LostReply } from './changes';
import { request, whenSessionIsRefused } from './request';

test('a refused session signs out once, however many calls it had under way', async () => {
  const refused = jest.fn();
  whenSessionIsRefused(refused);
  globalStore.setState({ token: 'old' });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('', { status: 401 }));

  const replies = await Promise.allSettled([request('/a', {}), request('/b', {})]);

  expect(replies.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(globalStore.getState().token).toBe('');
  expect(refused).toHaveBeenCalledTimes(1);
});

test('a reply that comes after the next person has signed in is for nobody', async () => {
  let answer = (_reply: Response) => {};
  const reply = new Promise<Response>((resolve) => (answer = resolve));
  jest.spyOn(globalThis, 'fetch').mockReturnValue(reply);
  globalStore.setState({ token: 'first' });
  const asked = request('/api/am/user', {});
  globalStore.setState({ token: 'second' });
  answer(new Response('{"code":0,"data":"林晓"}'));
  await expect(asked).rejects.toMatch(/^401/);
  expect(globalStore.getState().token).toBe('second');
});

test('a change that is answered with "false" has failed, also for who reads the whole reply', async () => {
  globalStore.setState({ token: '' });
  const answer = async () => new Response('{"code":200,"data":false}');
  jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  await expect(request('/a', { does: '汇报' }, true)).rejects.toBe('操作失败');
  await expect(request('/a', {}, true)).resolves.toEqual({ code: 200, data: false });
});

const noReply = [
  {
    name: 'a connection that breaks',
    fetched: () => Promise.reject(new TypeError()),
    isSent: true,
  },
  {
    name: 'a reply that ends behind its headers',
    fetched: async () => new Response(''),
    isSent: true,
  },
  {
    name: 'a phone that was offline before',
    fetched: () => Promise.reject(new TypeError()),
    isOffline: true,
    isSent: false,
  },
];

test.each(noReply)('$name: may be done is $isSent', async ({ fetched, isOffline, isSent }) => {
  globalStore.setState({ token: '' });
  jest.spyOn(globalThis, 'fetch').mockImplementation(fetched);
  Object.defineProperty(globalThis, 'navigator', {
    value: { onLine: !isOffline },
    configurable: true,
  });
  const failure = await request('/a', { does: '汇报' }).catch((reason: unknown) => reason);
  expect(failure).toEqual(isSent ? new LostReply('汇报') : '连接错误');
});

test.each([
  { os: 'android', does: '汇报', expected: 'true' },
  { os: 'android', does: undefined, expected: null },
  { os: 'ios', does: '汇报', expected: null },
] as const)('on $os, what does "$does" is sent once: $expected', async ({ os, does, expected }) => {
  jest.replaceProperty(Platform, 'OS', os);
  const answer = async () => new Response('{"code":200}');
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  await request('/a', { method: 'POST', does });
  const headers = new Headers(fetch.mock.lastCall![1]!.headers);
  expect(headers.get('X-Send-Once')).toBe(expected);
});
