import type { WarehouseDetail } from '@/services/warehousecenter/warehouseArchives';

import { id } from './sample';

/** Name, locations, what is special. */
const rows: [name: string, locations: string, more?: Partial<WarehouseDetail>][] = [
  ['杭州样衣仓', 'A-01 A-02 A-03 B-01 B-02 样衣陈列架'],
  ['上海展厅样衣仓', 'H-1 H-2 H-3'],
  // Samples just lie there.
  ['设计中心样衣间', ''],
  ['广州摄影棚样衣仓', 'S-1'],
  ['旧样衣仓（已停用）', 'X-1', { status: 0 }],
  ['杭州成品仓', 'C-01 C-02', { warehouseAttribute: 2 }],
];

/** The brand's warehouses. Most are for samples; the last location of each is out of use. */
export function warehouses(): WarehouseDetail[] {
  return rows.map(([name, locations, more], i) => {
    const names = locations.split(' ').filter(Boolean);
    return {
      id: id('warehouse', name),
      code: `CK${101 + i}`,
      name,
      status: 1,
      warehouseAttribute: 1,
      isEnabledLocation: names.length > 0,
      locations: names.map((location, place) => ({
        id: id('location', name, location),
        name: location,
        status: place > 0 && place === names.length - 1 ? 0 : 1,
      })),
      ...more,
    };
  });
}
