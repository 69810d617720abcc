import { router } from 'expo-router';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';

import { StepOverlay } from './StepPage';
import { useStep, type StepHandle } from './useStep';

/** The last step of a reset and of a sign-up. */
export function ResetPasswordSuccess({ ref }: { ref: Ref<StepHandle> }) {
  const { isShown, hide } = useStep(ref);
  if (!isShown) return null;
  return (
    <StepOverlay
      picture={require('../../../../assets/login/icon_success.png')}
      title="密码设置成功"
      onBack={hide}
    >
      <ButtonWrapper type="default" btnStyle={styles.button} onPress={openLogin}>
        去登录
      </ButtonWrapper>
    </StepOverlay>
  );
}

/** Opens a new sign-in screen: the one from which the reset began may still hold the forgotten password. */
function openLogin() {
  if (router.canDismiss()) router.dismissAll();
  router.replace('/login');
}

const styles = StyleSheet.create({ button: { height: 48 } });
