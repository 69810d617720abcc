import { render, screen } from '@testing-library/react-native';

import type { ColumnDefinition } from './columns';
import { Table } from './Table';

type Row = { size: string; amount: number | null };

test('draws a cell again only when its record has changed', () => {
  const draw = jest.fn((size: string) => `${size} 码`);
  const columns = (): ColumnDefinition<Row>[] => [
    { title: '尺码', dataIndex: 'size', width: 100, render: (size) => draw(size) },
    { title: '数量', dataIndex: 'amount', width: 100 },
  ];
  const rows = (amount: number | null): Row[] => [
    { size: 'S', amount },
    { size: 'M', amount: 3 },
  ];
  render(<Table columns={columns()} data={rows(0)} />);
  expect(screen.getByText('-')).toBeVisible();
  screen.rerender(<Table columns={columns()} data={rows(0)} />);
  expect(draw).toHaveBeenCalledTimes(2);
  screen.rerender(<Table columns={columns()} data={rows(12)} />);
  expect(draw).toHaveBeenCalledTimes(3);
  expect(screen.getByText('12')).toBeVisible();
});
