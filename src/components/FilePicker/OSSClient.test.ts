import { storeFile } from '@/device/objectStorage';
import {
  getOssAliyunOssStsToken,
  postOssCallBackForStokenForFileId,
  type OssStsToken,
} from '@/services/filecenter/oss';
import { globalStore } from '@/store/globalStore';

import { OSSClient } from './OSSClient';

jest.mock('@/device/objectStorage', () => ({ storeFile: jest.fn(async () => {}) }));
jest.mock('@/services/filecenter/oss', () => ({
  getOssAliyunOssStsToken: jest.fn(),
  getOssOssShortLink: async () => 'https://files',
  postOssCallBackForStokenForFileId: jest.fn(async ({ timestamp }) => `id of ${timestamp}`),
}));

const credentials = { accessKeyId: 'id', accessKeySecret: 'secret', securityToken: 'token' };
const access: OssStsToken = { credentials, bucketName: 'files', tntCode: 'T1', tntId: '7' };

jest.useFakeTimers({ now: 1000 });

test('keeps the files of a batch apart, and names each alike in key, registration and address', async () => {
  jest.mocked(getOssAliyunOssStsToken).mockResolvedValue(access);
  const files = [
    { filename: '正面.png', type: 'image', uri: 'file:///a/1' },
    { filename: '正面.png', type: 'image', uri: 'file:///a/2' },
    { filename: '', type: 'image', uri: 'file:///a/photo.jpg' },
    { filename: '../50%+?.png', type: 'image/png', uri: 'file:///a/4' },
  ];
  const keys = [
    'BizFile/T1/Oms/1000-正面.png',
    'BizFile/T1/Oms/1001-正面.png',
    'BizFile/T1/Oms/1002-photo.jpg',
    'BizFile/T1/Oms/1003-.._50___.png',
  ];
  const uploaded = await OSSClient({ folder: 'Oms' }).uploadFile(files);

  expect(jest.mocked(storeFile).mock.calls).toEqual(
    files.map(({ uri }, i) => [{ ...credentials, bucket: 'files' }, uri, keys[i]]),
  );
  expect(uploaded).toEqual(
    files.map((file, i) => ({ ...file, id: `id of ${1000 + i}`, url: `https://files/${keys[i]}` })),
  );
  expect(postOssCallBackForStokenForFileId).toHaveBeenCalledWith({
    mimeType: 'image',
    filename: '正面.png',
    folder: 'Oms',
    tenantId: '7',
    timestamp: '1001',
  });
});

test('fails without credentials', async () => {
  jest.mocked(getOssAliyunOssStsToken).mockResolvedValue({ ...access, credentials: null });
  await expect(OSSClient({ folder: 'Oms' }).uploadFile([])).rejects.toBe('获取OSS配置失败');
});

test('nobody goes on with what the person before has begun to upload', async () => {
  jest.clearAllMocks();
  jest.mocked(getOssAliyunOssStsToken).mockResolvedValue(access);
  globalStore.setState({ token: 'first' });
  jest.mocked(storeFile).mockImplementationOnce(async () => {
    globalStore.setState({ token: '' });
    globalStore.setState({ token: 'second' });
  });
  const file = { filename: 'a.png', type: 'image', uri: 'file:///a' };
  await expect(OSSClient({}).uploadFile([file])).rejects.toBe('文件上传失败');
  expect(postOssCallBackForStokenForFileId).not.toHaveBeenCalled();
});
