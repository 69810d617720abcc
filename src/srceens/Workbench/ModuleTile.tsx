import type { ReactNode } from 'react';
import { StyleSheet, Text, type PressableProps, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { shareOf } from '@/components/Layout/shareOf';
import { space, text } from '@/components/theme';
import type { MenuModule } from '@/store/menuStore';

import { IconMenu } from './IconMenu';

type Props = Pick<PressableProps, 'onPress' | 'onLongPress' | 'aria-label'> & {
  module: MenuModule;
  /** Five fill a line unless it is given. */
  width?: ViewStyle['width'];
  children?: ReactNode;
};

/** An app: its glyph over its name. Without `onPress` it is only a picture of it. */
export function ModuleTile({ module, width = shareOf(5), children, ...press }: Props) {
  return (
    <Pressable
      role={press.onPress ? 'button' : undefined}
      disabled={!press.onPress}
      {...press}
      style={[styles.tile, { width }]}
    >
      <IconMenu url={module.moduleUrl} />
      <Text numberOfLines={1} style={styles.name}>
        {module.moduleName}
      </Text>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: space.xs, height: 62, paddingTop: space.xs },
  name: { ...text.note, maxWidth: '100%' },
});
