import { bd_encrypt } from '@/utils/coordinates';

import { directionsTo } from './office';

const { bd_lng, bd_lat } = bd_encrypt(120.2, 30.25);
const supplier = {
  id: '1',
  officeCityName: '杭州市',
  officeAddressDetail: 'A&B#2楼 100%',
  officeLatitude: bd_lat,
  officeLongitude: bd_lng,
};
const name = '%E6%9D%AD%E5%B7%9E%E5%B8%82A%26B%232%E6%A5%BC%20100%25';

test.each([
  { os: 'ios', scheme: 'iosamap' },
  { os: 'android', scheme: 'androidamap' },
])('AMap on $os gets its own coordinates and the whole address', ({ os, scheme }) => {
  const address = new URL(directionsTo(supplier, { app: 'gd', os, source: 'supply' }));
  expect(address.protocol).toBe(`${scheme}:`);
  expect(address.hash).toBe('');
  expect(address.search).toContain(`poiname=${name}&`);
  expect(Number(address.searchParams.get('lat'))).toBeCloseTo(30.25, 5);
  expect(Number(address.searchParams.get('lon'))).toBeCloseTo(120.2, 5);
});

test('Baidu Maps gets the stored coordinates, and the end of its address as it must stand', () => {
  expect(directionsTo(supplier, { app: 'bd', os: 'ios', source: 'supply' })).toBe(
    `baidumap://map/direction?destination=name:${name}|latlng:${bd_lat},${bd_lng}` +
      '&mode=walking&coord_type=bd09ll&src=supply#Intent;scheme=bdapp;package=com.baidu.BaiduMap;end',
  );
});
