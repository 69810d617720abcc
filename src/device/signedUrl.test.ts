import { signedPath } from './signedUrl';

test('signs like the service’s own client', () => {
  const path = signedPath(
    {
      access: {
        accessKeyId: 'STS.id',
        accessKeySecret: 'secret',
        securityToken: 'token+/=',
        bucket: 'files',
      },
      region: 'cn-hangzhou',
      key: 'BizFile/t1/Oms/1-衬衫 (1)!.png',
      contentType: 'image/png',
    },
    new Date('2026-01-02T03:04:05Z'),
  );
  expect(path).toMatch(/^\/BizFile\/t1\/Oms\/1-%E8%A1%AC%E8%A1%AB%20%281%29%21\.png\?/);
  expect(path).toMatch(/=21eccea6c46c297556ca67e4f38b7b843ef59ce26c0e1177e3df395d6054d158$/);
});
