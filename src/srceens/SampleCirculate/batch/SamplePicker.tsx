import type { ComponentProps, RefObject } from 'react';

import { GarmentPicture } from '@/business/SampleGarment/GarmentPicture';
import { ITab, type Tab } from '@/business/SampleGarment/states';
import type { ExtraFilterDefinition } from '@/components/Filter/ExtraFilter';
import { useFilterBaseData } from '@/components/Filter/options';
import {
  SelectItemWrapper,
  type SelectItemHandle,
} from '@/components/SelectItem/SelectItemWrapper';
import type { PickQuery } from '@/components/SelectItem/usePickList';
import { Toast } from '@/components/Toast/Toast';
import { postSampleCirculateGetSelectLengPaged } from '@/services/warehousecenter/sampleCirculate';
import { postSampleInventoryGetSelectPaged } from '@/services/warehousecenter/sampleInventory';
import { postWarehouseArchivesQueryWarehouseArchivesList } from '@/services/warehousecenter/warehouseArchives';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';
import { getSearchParams } from '@/utils/searchParams';
import { skuText } from '@/utils/text';
import { useLoad } from '@/utils/useLoad';

import { ChoiceRow } from './ChoiceRow';
import { rowKey, type CirculationUnit } from './circulationLines';

type Row = CirculationUnit & { idKey: string };

/** What lies in the warehouses, or what people have. */
const findGarments = (tab: Tab) => async (query: PickQuery) => {
  const { searchValue, filterQuery, ...page } = query;
  const ask =
    tab === ITab.LEND ? postSampleInventoryGetSelectPaged : postSampleCirculateGetSelectLengPaged;
  const found = dataOf(
    await ask(getSearchParams(searchValue, ['sampleName', 'sampleCode'], page, { filterQuery })),
  );
  const units: CirculationUnit[] = asList<CirculationUnit>(found?.items);
  return {
    items: units.map((unit): Row => ({ ...unit, idKey: rowKey(unit, tab) })),
    hasNextPage: found?.hasNextPage,
  };
};

const finders = {
  [ITab.LEND]: findGarments(ITab.LEND),
  [ITab.RETURN]: findGarments(ITab.RETURN),
  [ITab.SUBTENANCY]: findGarments(ITab.SUBTENANCY),
};

const baseFilters: ExtraFilterDefinition[] = [
  { type: 'multiple', title: '品牌', key: 'brandId', baseDataKey: 'Brand' },
  { type: 'multiple', title: '年份', key: 'yearId', baseDataKey: 'Year' },
  { type: 'multiple', title: '样板类型', key: 'templateTypeId', baseDataKey: 'TemplateType' },
  { type: 'multiple', title: '颜色', key: 'colorId', baseDataKey: 'Color' },
];

type Props = {
  sheet: RefObject<SelectItemHandle | null>;
  tab: Tab;
  onPick: (units: CirculationUnit[]) => void;
};

/** Picks garments out of a list, several at once. */
export function SamplePicker({ sheet, tab, onPick }: Props) {
  useFilterBaseData(baseFilters);
  const warehouses = useLoad(postWarehouseArchivesQueryWarehouseArchivesList, {
    hasDisabledData: false,
  });
  const places = asList(warehouses.data).filter(
    ({ warehouseAttribute }) => warehouseAttribute === 1,
  );
  const [brand, year, ...others] = baseFilters;
  return (
    <SelectItemWrapper<Row>
      ref={sheet}
      type="checkbox"
      title="选择样衣"
      placeholder="输入样衣名称、编码"
      keyName="idKey"
      api={finders[tab]}
      extraFilterData={[
        brand,
        year,
        {
          type: 'multiple',
          title: '仓库',
          key: 'warehouseId',
          load: warehouses,
          data: places.map(({ id, name }) => ({ label: name, value: id })),
        },
        ...others,
      ]}
      listItem={(row, isChecked) => (
        <ChoiceRow
          isChecked={isChecked}
          picture={<GarmentPicture url={row.imgUrl} size={64} />}
          title={row.sampleCode}
          subtitle={skuText(row)}
          facts={factsOf(row, tab)}
        />
      )}
      onConfirm={(_keys, rows) => {
        if (rows.length === 0) {
          Toast.info('请选择一条数据');
          return;
        }
        // Garments from the stock are lent by number, even where the platform calls them single pieces.
        onPick(tab === ITab.LEND ? rows.map((row) => ({ ...row, circulateType: 0 })) : rows);
        // What stayed ticked would come in once more with the next choice.
        sheet.current?.forget();
        sheet.current?.close();
      }}
    />
  );
}

const factsOf = (unit: CirculationUnit, tab: Tab): ComponentProps<typeof ChoiceRow>['facts'] =>
  tab === ITab.LEND
    ? [
        ['仓库:', unit.warehouseName],
        ['货位:', unit.location],
        ['样板类型:', unit.templateTypeName],
        ['库存数量:', unit.availableQuantity ?? 0],
      ]
    : [
        ['持有人:', unit.lengUserName],
        ['持有数量:', unit.quantity ?? 0],
        ['SKU编码:', unit.skuCode],
      ];
