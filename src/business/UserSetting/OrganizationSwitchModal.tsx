import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { Pressable } from '@/components/Button/Pressable';
import { Icon, WebIcon } from '@/components/Icon/Icon';
import { CenterModal } from '@/components/Sheet/CenterModal';
import { color, radius, space, text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import { organizationOf, userStore } from '@/store/userStore';

type Props = { visible: boolean; onClose: () => void };

/** A choice that changes nothing yet: the platform has no way to switch. */
export function OrganizationSwitchModal({ visible, onClose }: Props) {
  const current = useStore(userStore, organizationOf);
  return (
    <CenterModal title="切换组织" visible={visible} onClose={onClose} footer={null}>
      {organizations().map(({ name, picture }) => (
        <Pressable
          key={name}
          role="radio"
          aria-checked={name === current}
          onPress={() => {
            onClose();
            // Without this message, people who belong to both would go on in the wrong one.
            if (name !== current) Toast('还未有此功能...');
          }}
          style={[styles.row, name === current && styles.selected]}
        >
          {picture}
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {name === current && <Icon name="a-tongyongaHduigou" size={18} color={color.primary} />}
        </Pressable>
      ))}
    </CenterModal>
  );
}

const organizations = (): { name: string; picture: ReactNode }[] => [
  {
    name: 'Varnelo未来',
    picture: (
      <Image source={require('../../../assets/login/icon_company.png')} style={styles.picture} />
    ),
  },
  {
    name: 'Dorvane科技',
    picture: (
      <View style={[styles.picture, styles.circle]}>
        <WebIcon name="zuhu" size={22} color={color.white} />
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    height: 64,
    marginHorizontal: space.m,
    marginBottom: space.m,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  selected: { backgroundColor: '#e8f0fe' },
  picture: { width: 40, height: 40 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#21cf94',
  },
  name: { ...text.title, flex: 1 },
});
