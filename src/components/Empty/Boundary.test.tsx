import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { report } from '@/utils/errorReports';

import { Boundary } from './Boundary';

jest.mock('@/utils/errorReports', () => ({ report: jest.fn() }));

test('what cannot be drawn is reported, and drawn once it can be', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let names: string[] | null = null;
  const Names = () => <Text>{names!.join('、')}</Text>;
  render(
    <>
      <Text>打样单</Text>
      <Boundary>
        <Names />
      </Boundary>
    </>,
  );
  expect(screen.getByText('打样单')).toBeTruthy();
  expect(report).toHaveBeenCalledWith(
    '页面出错',
    expect.objectContaining({ error: expect.any(TypeError) }),
  );

  names = ['苏雨桐', '林晓'];
  fireEvent.press(screen.getByText('加载失败，点击重试'));
  expect(screen.getByText('苏雨桐、林晓')).toBeTruthy();
});
