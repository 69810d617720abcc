import type { SupplierRecord } from '@/services/developecenter/supplier';
import { bd_decrypt } from '@/utils/coordinates';

/** The address in one line, as much of it as there is. */
export function officeAddress(supplier: Partial<SupplierRecord>): string {
  const { officeProvinceName, officeCityName, officeAreaName, officeAddressDetail } = supplier;
  return [officeProvinceName, officeCityName, officeAreaName, officeAddressDetail].join('');
}

/** The place of the office on the app's map. The record has it in the coordinates of another map. */
export function officePosition({ officeLatitude, officeLongitude }: SupplierRecord) {
  if (!officeLatitude || !officeLongitude) return null;
  const { lat, lng } = bd_decrypt(officeLongitude, officeLatitude);
  return { latitude: lat, longitude: lng };
}

/** The way to the office in another app. It gets the address as the name of the place. */
export function directionsTo(
  supplier: SupplierRecord,
  { app, os, source }: { app: 'gd' | 'bd'; os: string; source: string },
): string {
  const name = encodeURIComponent(officeAddress(supplier));
  if (app === 'bd') {
    const place = `${supplier.officeLatitude},${supplier.officeLongitude}`;
    return `baidumap://map/direction?destination=name:${name}|latlng:${place}&mode=walking&coord_type=bd09ll&src=${source}#Intent;scheme=bdapp;package=com.baidu.BaiduMap;end`;
  }
  const { latitude, longitude } = officePosition(supplier) ?? {};
  const scheme = os === 'ios' ? 'iosamap' : 'androidamap';
  return `${scheme}://navi?sourceApplication=${source}&poiname=${name}&lat=${latitude}&lon=${longitude}&dev=0`;
}
