import { renderHook, waitFor } from '@testing-library/react-native';

import { globalStore } from '@/store/globalStore';
import { menuStore } from '@/store/menuStore';
import { messageStore } from '@/store/messageStore';
import { report } from '@/utils/errorReports';

import { useSplash } from './useSplash';

jest.mock('@/device/font', () => ({ loadFont: async () => {} }));
jest.mock('@/utils/errorReports', () => ({ SentryStart: () => {}, report: jest.fn() }));

test.each([false, true])(
  'modules that fail are reported once, recalled: %s',
  async (isRecalled) => {
    jest.clearAllMocks();
    jest.useFakeTimers();
    globalStore.setState({ token: 'T' });
    messageStore.setState({ messageInit: async () => {}, getNewMessage: async () => {} });
    menuStore.setState({
      recallMenus: () => isRecalled,
      getProductModuleRoleModules: () => Promise.reject('连接错误'),
    });
    const { result } = await renderHook(useSplash);
    await waitFor(() => expect(result.current[0]).toBe(true));
    await waitFor(() => expect(report).toHaveBeenCalledWith('初始化失败', { error: '连接错误' }));
    expect(report).toHaveBeenCalledTimes(1);
  },
);
