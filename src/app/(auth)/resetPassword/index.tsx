import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ResetPasswordScreenRoute() {
  return <Placeholder name="ResetPasswordScreen" />;
}
