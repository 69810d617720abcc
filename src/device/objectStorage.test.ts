import { putFile } from './localFile';
import { storeFile } from './objectStorage';

jest.mock('./localFile', () => ({ getContentType: async () => 'image/png', putFile: jest.fn() }));

const access = { accessKeyId: 'id', accessKeySecret: 'secret', securityToken: '', bucket: 'b' };
const put = jest.mocked(putFile);

jest.useFakeTimers();

const noNetwork = async () => {
  throw new Error();
};
const answer = (status: number) => async () => status;

test.each([
  { answers: [answer(200)], attempts: 1, stored: true },
  { answers: [noNetwork, answer(503), answer(200)], attempts: 3, stored: true },
  { answers: [answer(403)], attempts: 1, stored: false },
  { answers: [noNetwork, noNetwork, noNetwork, noNetwork], attempts: 4, stored: false },
])('$attempts attempts, stored: $stored', async ({ answers, attempts, stored }) => {
  put.mockReset();
  answers.forEach((each) => put.mockImplementationOnce(each));
  const result = storeFile(access, 'file:///a.png', 'folder/a.png').then(
    () => true,
    () => false,
  );
  await jest.runAllTimersAsync();
  expect(await result).toBe(stored);
  expect(put).toHaveBeenCalledTimes(attempts);
});

test('a transfer that stands still is broken off, a slow one is not', async () => {
  put.mockReset().mockImplementation((_uri, { onProgress, signal }) => {
    [20_000, 40_000, 60_000].forEach((time) => setTimeout(onProgress, time));
    return new Promise((_resolve, reject) => signal.addEventListener('abort', reject));
  });
  storeFile(access, 'file:///a.png', 'a.png').catch(() => {});
  await jest.advanceTimersByTimeAsync(89_000);
  expect(put).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(3_000);
  expect(put).toHaveBeenCalledTimes(2);
  await jest.runAllTimersAsync();
});

test('a file that waits for its turn is not broken off', async () => {
  put.mockReset().mockImplementation((_uri, { signal }) => {
    return new Promise((resolve, reject) => {
      setTimeout(() => resolve(200), 25_000);
      signal.addEventListener('abort', reject);
    });
  });
  const files = ['1', '2', '3', '4', '5', '6', '7', '8'];
  const all = Promise.all(files.map((name) => storeFile(access, `file:///${name}`, name)));
  await jest.advanceTimersByTimeAsync(1000);
  expect(put).toHaveBeenCalledTimes(3);
  await jest.runAllTimersAsync();
  await all;
  expect(put).toHaveBeenCalledTimes(8);
});

test('transfers that never end don’t keep the next file waiting for ever', async () => {
  put.mockReset().mockImplementation(() => new Promise(() => {}));
  ['1', '2', '3'].forEach((name) => storeFile(access, `file:///${name}`, name).catch(() => {}));
  await jest.runAllTimersAsync();
  put.mockResolvedValue(200);
  await storeFile(access, 'file:///4', '4');
});
