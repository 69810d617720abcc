import {
  getCameraPermissionsAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import { FilePicker } from './FilePicker';
import { startUploads } from './uploads';

jest.mock('expo-image-picker');
jest.mock('./uploads', () => ({ startUploads: jest.fn() }));

const photo = { fileName: '正面.jpg', type: 'image', uri: 'file:///a', width: 1, height: 1 };
const onPick = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(launchImageLibraryAsync as jest.Mock).mockResolvedValue({ assets: [photo] });
});

test('offers its sources in one order', () => {
  const { pickerOptions } = FilePicker({ type: ['file', 'album'], onPick });
  expect(pickerOptions.map(({ label }) => label)).toEqual(['相册', '文件']);
});

test.each([
  { status: 'granted', canAskAgain: true, answer: false, opened: true },
  { status: 'undetermined', canAskAgain: true, answer: true, opened: true },
  { status: 'undetermined', canAskAgain: true, answer: false, opened: false },
  // On Android, after "仅限这一次".
  { status: 'denied', canAskAgain: true, answer: true, opened: true },
  { status: 'denied', canAskAgain: false, answer: true, opened: false },
])('camera $status, asked: $answer → album opened: $opened', async (row) => {
  const { status, canAskAgain, answer, opened } = row;
  const held = { status, canAskAgain, granted: status === 'granted' };
  jest.mocked(getCameraPermissionsAsync as jest.Mock).mockResolvedValue(held);
  jest.mocked(requestCameraPermissionsAsync as jest.Mock).mockResolvedValue({ granted: answer });
  await FilePicker({ onPick }).handlePickerSelect(['album']);
  expect(launchImageLibraryAsync).toHaveBeenCalledTimes(opened ? 1 : 0);
  const file = { filename: '正面.jpg', type: 'image', uri: 'file:///a' };
  expect(onPick.mock.calls).toEqual(opened ? [[[file]]] : []);
  expect(startUploads).toHaveBeenCalledTimes(opened ? 1 : 0);
});
