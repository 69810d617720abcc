import { PortalRef } from '@/components/Portal/portal';

import { Toast } from './Toast';

const shown = new Set<string>();

beforeEach(() => {
  shown.clear();
  const place = (key: string) => void shown.add(key);
  PortalRef.current = {
    addPortal: place,
    updatePortal: place,
    removePortal: (key) => void shown.delete(key),
  };
});

test('a load that ends late leaves the message that came meanwhile', () => {
  const loading = Toast.loading('加载中');
  Toast.fail('操作失败');
  loading.config({ message: '仍在加载' });
  loading.clear();
  expect(shown.size).toBe(1);
});

test('what ends any load leaves a message', () => {
  Toast.loading('加载中');
  Toast.clear();
  expect(shown.size).toBe(0);
  Toast.fail('单据已被他人修改');
  Toast.clear();
  expect(shown.size).toBe(1);
});
