import { useAuth } from '@/business/Auth/AuthProvider';
import { PaySuccess } from '@/components/SaveResult/PaySuccess';

export function EditPhoneSuccess() {
  return <SignInAgain title="更换成功" message="更换手机号成功" />;
}

export function EditSuccess() {
  return <SignInAgain title="修改成功" message="密码设置成功" />;
}

function SignInAgain(result: { title: string; message: string }) {
  const { signOut } = useAuth();
  const leave = () => {
    signOut().catch(console.error);
    // True: the button doesn't have to lead anywhere, as everybody who signs out gets to the sign-in.
    return true;
  };
  return <PaySuccess {...result} btnList={[{ name: '去登录', path: '/login', onPress: leave }]} />;
}
