import { useAuth } from '@/business/Auth/AuthProvider';
import { Toast } from '@/components/Toast/Toast';
import { globalStore } from '@/store/globalStore';
import { menuStore } from '@/store/menuStore';

import { updateForm } from '../parts/authFormStore';

/**
 * Ends every way in. The session guard opens the home as soon as the token is stored, so all that
 * follows here runs on without the screen that started it.
 */
export function useEnter() {
  const { signIn } = useAuth();
  return async (token: string) => {
    globalStore.setState({ token });
    updateForm('accountLoginInfo', { password: '' });
    // The person is in, with or without them: they are asked for again.
    await menuStore.getState().getProductModuleRoleModules().catch(console.warn);
    // Whoever has signed out again meanwhile stays signed out.
    if (globalStore.getState().token !== token) return;
    Toast.success('登录成功');
    signIn({ token, isAgreeShowed: true });
  };
}
