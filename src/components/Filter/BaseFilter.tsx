import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { FilterDefinition, FilterValues } from '@/components/BaseList/query';
import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { BaseImage } from '@/components/Image/BaseImage';
import { color, space } from '@/components/theme';

import { hasChoice } from './chosenText';
import { ExtraFilter } from './ExtraFilter';
import { useFilterBaseData } from './options';
import { SearchBar, type FilterBarHandle } from './SearchBar';

export type ListMode = 'list' | 'masonry' | 'map';

type Props = {
  ref?: Ref<FilterBarHandle>;
  filterData: readonly FilterDefinition[];
  /** What is in force. It only colours the filter icon. */
  value?: FilterValues;
  /** In the order in which the switch goes through them. */
  modeList?: readonly ListMode[];
  mode?: ListMode;
  hiddenMode?: boolean;
  handleChangeMode?: () => void;
  /**
   * Gets the values of the whole bar once after it is first drawn and after every change, and those of
   * "全部筛选" whenever they are applied.
   */
  handFilterChange: (values: FilterValues) => void;
  filterBarStyle?: StyleProp<ViewStyle>;
};

/**
 * The bar above a list. Its panels open over what else stands in the same view: put it first into a view
 * that also holds the list.
 */
export function BaseFilter({
  ref,
  filterData,
  value = {},
  modeList = [],
  mode = 'list',
  hiddenMode = false,
  handleChangeMode,
  handFilterChange,
  filterBarStyle,
}: Props) {
  const [isExtraOpen, setIsExtraOpen] = useState(false);
  const bar = useRef<FilterBarHandle>(null);
  const hideStatus = () => bar.current?.hideStatus();
  useImperativeHandle(ref, () => ({ hideStatus }));
  useFilterBaseData(filterData);

  const barFilters = filterData.flatMap((filter) => (filter.showBar ? filter : []));
  const extraFilters = filterData.flatMap((filter) => (filter.showBar ? [] : filter));
  const hasExtraChoice = extraFilters.some(({ key }) => hasChoice(value[key]));
  return (
    <>
      <SearchBar
        ref={bar}
        data={barFilters}
        filterSearch={handFilterChange}
        filterBarStyle={filterBarStyle}
        rightExtra={
          <>
            {extraFilters.length > 0 && (
              <Pressable
                role="button"
                aria-label="全部筛选"
                onPress={() => {
                  hideStatus();
                  setIsExtraOpen(true);
                }}
                style={styles.action}
              >
                <Icon
                  name="a-tongyonga5shaixuan"
                  color={hasExtraChoice ? color.primary : color.secondary}
                />
              </Pressable>
            )}
            {!hiddenMode && modeList.length > 1 && (
              <Pressable
                role="button"
                aria-label="切换显示方式"
                onPress={handleChangeMode}
                style={styles.action}
              >
                <ModeIcon mode={mode} hasMap={modeList.includes('map')} />
              </Pressable>
            )}
          </>
        }
      />
      {extraFilters.length > 0 && (
        <ExtraFilter
          open={isExtraOpen}
          close={() => setIsExtraOpen(false)}
          extraFilterData={extraFilters}
          filterSearch={handFilterChange}
        />
      )}
    </>
  );
}

/** Shows where the switch leads. */
function ModeIcon({ mode, hasMap }: { mode: ListMode; hasMap: boolean }) {
  if (mode === 'list' && hasMap) {
    return <BaseImage source={require('../../../assets/map.png')} style={styles.map} />;
  }
  return (
    <Icon
      name={mode === 'list' ? 'a-tongyongaCyingyong' : 'a-tongyongaPcaidan'}
      color={color.secondary}
    />
  );
}

const styles = StyleSheet.create({
  action: { height: '100%', justifyContent: 'center', paddingHorizontal: space.m },
  map: { width: 20, height: 20 },
});
