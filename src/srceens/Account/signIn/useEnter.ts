import { useAuth } from '@/business/Auth/AuthProvider';
import { Toast } from '@/components/Toast/Toast';
import { globalStore } from '@/store/globalStore';
import { menuStore } from '@/store/menuStore';

import { updateForm } from '../parts/authFormStore';

/**
 * The last step of every way to sign in. The session guard opens the home as soon as the token is stored, so all
 * that follows here runs on without the screen that started it.
 */
export function useEnter() {
  const { signIn } = useAuth();
  return async (token: string) => {
    globalStore.setState({ token });
    updateForm('accountLoginInfo', { password: '' });
    // Without the menus the person is signed in all the same. The app asks for them again later.
    await menuStore.getState().getProductModuleRoleModules().catch(console.warn);
    // Whoever has signed out again meanwhile stays signed out.
    if (globalStore.getState().token !== token) return;
    Toast.success('登录成功');
    signIn({ token, isAgreeShowed: true });
  };
}
