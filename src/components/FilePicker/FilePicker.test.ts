import {
  getCameraPermissionsAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import { Toast } from '@/components/Toast/Toast';

import { FilePicker } from './FilePicker';
import { OSSClient } from './OSSClient';

jest.mock('expo-image-picker');
jest.mock('@/components/Toast/Toast', () => ({ Toast: jest.fn() }));
jest.mock('./OSSClient', () => ({ OSSClient: jest.fn() }));

const photo = { fileName: '正面.jpg', type: 'image', uri: 'file:///a', width: 1, height: 1 };
const onChange = jest.fn();
const uploadFile = jest.fn(async (files: object[]) => files);

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(OSSClient as jest.Mock).mockReturnValue({ uploadFile });
  jest.mocked(launchImageLibraryAsync as jest.Mock).mockResolvedValue({ assets: [photo] });
});

test('offers its sources in one order', () => {
  const { pickerOptions } = FilePicker({ type: ['file', 'album'] });
  expect(pickerOptions.map(({ label }) => label)).toEqual(['相册', '文件']);
});

test.each([
  { status: 'granted', answer: false, opened: true },
  { status: 'undetermined', answer: true, opened: true },
  { status: 'undetermined', answer: false, opened: false },
  { status: 'denied', answer: true, opened: false },
])('camera $status, asked: $answer → album opened: $opened', async ({ status, answer, opened }) => {
  jest.mocked(getCameraPermissionsAsync as jest.Mock).mockResolvedValue({ status });
  jest.mocked(requestCameraPermissionsAsync as jest.Mock).mockResolvedValue({ granted: answer });
  await FilePicker({ onChange }).handlePickerSelect(['album']);
  expect(launchImageLibraryAsync).toHaveBeenCalledTimes(opened ? 1 : 0);
  const file = { filename: '正面.jpg', type: 'image', uri: 'file:///a' };
  expect(onChange.mock.calls).toEqual(opened ? [[[file]]] : []);
});

test('says so when an upload fails', async () => {
  jest.mocked(getCameraPermissionsAsync as jest.Mock).mockResolvedValue({ status: 'granted' });
  uploadFile.mockRejectedValueOnce('文件上传失败');
  await FilePicker({ onChange }).handlePickerSelect(['album']);
  expect(Toast).toHaveBeenCalledWith('文件上传失败');
  expect(onChange).not.toHaveBeenCalled();
});
