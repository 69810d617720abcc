import { globalStore } from '@/store/globalStore';
import { settings } from '@/utils/settings';

import { getReportAddress } from './reportAddress';

test.each([
  ['https://report.example.com', 'https://report.example.com/#/?token=abc&system='],
  ['https://report.example.com/m/', 'https://report.example.com/m/#/?token=abc&system='],
  ['http://localhost:8080', 'http://localhost:8080/#/?token=abc&system='],
  ['http://report.example.com', null],
  ['http://localhost.example.com', null],
  ['http://localhost@example.com', null],
  ['javascript:alert(1)//https://', null],
])('the token goes to %j as %j', (page, expected) => {
  globalStore.setState({ token: 'abc' });
  jest.replaceProperty(settings, 'reportPage', page);
  expect(getReportAddress()).toBe(expected);
});
