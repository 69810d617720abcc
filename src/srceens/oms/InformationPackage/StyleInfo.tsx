import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Loaded } from '@/components/Empty/Loaded';
import { PreviewBaseImage } from '@/components/Image/PreviewBaseImage';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { Fact } from '@/components/Text/Fact';
import { color, panel, radius, space, text } from '@/components/theme';
import {
  getInformationPackageBaseInfo,
  type PackageBaseInfo,
  type PackageQuery,
} from '@/services/oms/informationPackage';
import { asList } from '@/utils/asList';
import { DATE_FORMAT, formatDate } from '@/utils/format';
import { withCode } from '@/utils/text';
import { useLoad } from '@/utils/useLoad';

const infoList: SystemInfoItem<PackageBaseInfo>[] = [
  { name: '品类', key: 'categoryName' },
  { name: '品牌', key: 'brandName' },
  { name: '季节', key: 'season' },
  { name: '波段', key: 'band' },
  { name: '跟单员', key: 'followMan' },
  { name: '性别', key: 'sex' },
  { name: '单位', key: 'unit' },
  {
    name: '供应商',
    renderValue: ({ supplier, supplierCode }) => supplier && withCode(supplierCode, supplier),
  },
  { name: '来源', key: 'source' },
  { name: '年份', key: 'year' },
  { name: '设计师', key: 'designer' },
  { name: '上市时间', renderValue: ({ marketTime }) => formatDate(marketTime, DATE_FORMAT) },
  { name: '供应商货号', key: 'supplierGoodNo' },
];

export function StyleInfo({ style }: { style: PackageQuery }) {
  const load = useLoad(getInformationPackageBaseInfo, style);
  return (
    <Loaded load={load}>
      {(info) => (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <View style={styles.head}>
            <PreviewBaseImage
              url={asList(info?.productImages)[0]?.url}
              width={64}
              height={64}
              contentFit="cover"
              style={styles.picture}
            />
            <View style={styles.names}>
              <Text selectable style={text.strong}>
                {info?.productName}
              </Text>
              <Fact selectable label="款式编号：" value={info?.productCode} />
            </View>
          </View>
          <SystemInfo
            title="其他信息"
            isGrid
            infoList={infoList}
            infoData={info}
            layoutCustomStyle={styles.info}
          />
        </ScrollView>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.s, paddingHorizontal: space.m, paddingBottom: space.m },
  head: { ...panel, flexDirection: 'row', gap: space.m, padding: space.m },
  picture: {
    width: 64,
    height: 64,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: radius.m,
  },
  names: { flex: 1, gap: space.xs },
  info: { marginTop: 0, marginHorizontal: 0 },
});
