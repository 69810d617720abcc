import { putFile } from './localFile';
import { storeFile } from './objectStorage';

jest.mock('./localFile', () => ({ getContentType: async () => 'image/png', putFile: jest.fn() }));

const access = { accessKeyId: 'id', accessKeySecret: 'secret', securityToken: '', bucket: 'b' };
const put = jest.mocked(putFile);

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
  const result = storeFile(access, 'file:///a.png', 'folder/a.png');
  await (stored
    ? expect(result).resolves.toBeUndefined()
    : expect(result).rejects.toBe('文件上传失败'));
  expect(put).toHaveBeenCalledTimes(attempts);
});

test('a transfer that stands still is broken off, a slow one is not', async () => {
  jest.useFakeTimers();
  put.mockReset().mockImplementation((_uri, { onProgress, signal }) => {
    [20_000, 40_000, 60_000].forEach((time) => setTimeout(onProgress, time));
    return new Promise((_resolve, reject) => signal.addEventListener('abort', reject));
  });
  storeFile(access, 'file:///a.png', 'a.png').catch(() => {});
  await jest.advanceTimersByTimeAsync(89_000);
  expect(put).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(put).toHaveBeenCalledTimes(2);
});
