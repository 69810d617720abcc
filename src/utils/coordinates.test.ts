import { bd_decrypt, bd_encrypt } from './coordinates';

test('converts between the two coordinate systems', () => {
  const bd = bd_encrypt(116.404, 39.915);
  expect(bd.bd_lng).toBeCloseTo(116.41037, 5);
  expect(bd.bd_lat).toBeCloseTo(39.921337, 5);

  const gcj = bd_decrypt(bd.bd_lng, bd.bd_lat);
  expect(gcj.lng).toBeCloseTo(116.404, 5);
  expect(gcj.lat).toBeCloseTo(39.915, 5);
});
