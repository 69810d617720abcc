import { Toast } from '@/components/Toast/Toast';

/** After a refusal the phone doesn't ask again: the camera can only be allowed in its settings. */
export function tellOfRefusal(): void {
  Toast({ message: '无法使用相机，请在手机设置中允许本应用使用相机', duration: 4000 });
}
