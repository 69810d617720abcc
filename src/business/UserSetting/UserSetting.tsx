import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ModalLayer, window } from '@/components/Sheet/ModalLayer';
import { color, radius } from '@/components/theme';

import { DrawerContent } from './DrawerContent';
import { OrganizationSwitchModal } from './OrganizationSwitchModal';

type Props = {
  open: boolean;
  /** Asks the owner to set `open` to false. */
  close: () => void;
};

/** The drawer at the left: who is signed in, and the ways to the own account. */
export function UserSetting({ open, close }: Props) {
  const [isSwitching, setSwitching] = useState(false);
  return (
    <>
      <ModalLayer
        label="个人中心"
        visible={open}
        onClose={close}
        slideFrom={{ x: -width }}
        contentStyle={styles.panel}
      >
        {() => <DrawerContent close={close} onSwitch={() => setSwitching(true)} />}
      </ModalLayer>
      <OrganizationSwitchModal visible={isSwitching} onClose={() => setSwitching(false)} />
    </>
  );
}

const width = 0.75 * window.width;

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    width,
    borderTopRightRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.white,
  },
});
