import { Toast } from '@/components/Toast/Toast';

/** Once refused, the phone asks no more: only its settings lead back. */
export function tellOfRefusal(): void {
  Toast({ message: '无法使用相机，请在手机设置中允许本应用使用相机', duration: 4000 });
}
