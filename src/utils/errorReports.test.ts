import { sendReport, startErrorReports } from '@/device/errorReports';
import { configStore } from '@/store/configStore';
import { globalStore } from '@/store/globalStore';

import { report, SentryStart, sentryAction, sentryStartStore } from './errorReports';

jest.mock('@/device/errorReports', () => ({
  startErrorReports: jest.fn(),
  sendReport: jest.fn(async () => {}),
}));
jest.mock('./settings', () => ({
  settings: { errorReports: { dev: 'dev', test: 'test', pre: 'pre', prod: '' } },
}));

test('reports from the moment of consent on, and starts once', () => {
  configStore.setState({ projectConfig: { baseUrl: '', environmentType: 'pre' } });
  SentryStart();
  report('too early');
  expect(startErrorReports).not.toHaveBeenCalled();
  expect(sendReport).not.toHaveBeenCalled();

  globalStore.setState({ isAgree: true });
  SentryStart();
  SentryStart();
  report('初始化失败', { error: '连接错误' });
  expect(jest.mocked(startErrorReports).mock.calls).toEqual([['pre']]);
  expect(jest.mocked(sendReport).mock.calls).toEqual([['初始化失败', { error: '连接错误' }]]);
  expect(sentryStartStore.getState().isSentryStart).toBe(true);
});

test.each([
  ['dev', [['dev']]],
  ['staging', [['test']]],
  ['prod', []],
])('environment "%s"', (environment, starts) => {
  jest.mocked(startErrorReports).mockClear();
  sentryAction(environment);
  expect(jest.mocked(startErrorReports).mock.calls).toEqual(starts);
});
