const k = (Math.PI * 3000) / 180;

/** From the coordinates of Baidu's maps (BD-09) to those of all others in China (GCJ-02). */
export function bd_decrypt(bdLng: number, bdLat: number): { lng: number; lat: number } {
  const x = bdLng - 0.0065;
  const y = bdLat - 0.006;
  const distance = Math.hypot(x, y) - 0.00002 * Math.sin(y * k);
  const angle = Math.atan2(y, x) - 0.000003 * Math.cos(x * k);
  return { lng: distance * Math.cos(angle), lat: distance * Math.sin(angle) };
}

export function bd_encrypt(lng: number, lat: number): { bd_lng: number; bd_lat: number } {
  const distance = Math.hypot(lng, lat) + 0.00002 * Math.sin(lat * k);
  const angle = Math.atan2(lat, lng) + 0.000003 * Math.cos(lng * k);
  return {
    bd_lng: distance * Math.cos(angle) + 0.0065,
    bd_lat: distance * Math.sin(angle) + 0.006,
  };
}
