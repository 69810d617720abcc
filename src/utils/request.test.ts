import { globalStore } from '@/store/globalStore';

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
