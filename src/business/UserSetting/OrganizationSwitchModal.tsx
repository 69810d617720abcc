import { useState, type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon, WebIcon } from '@/components/Icon/Icon';
import { CenterModal } from '@/components/Sheet/CenterModal';
import { color, radius, space, text } from '@/components/theme';

type Props = { visible: boolean; onClose: () => void };

/** A choice that changes nothing yet: the platform has no way to switch. */
export function OrganizationSwitchModal({ visible, onClose }: Props) {
  const [selected, setSelected] = useState(0);
  return (
    <CenterModal title="切换组织" visible={visible} onClose={onClose} footer={null}>
      {organizations().map(({ name, picture }, index) => (
        <Pressable
          key={name}
          role="radio"
          aria-checked={index === selected}
          onPress={() => {
            setSelected(index);
            onClose();
          }}
          style={[styles.row, index === selected && styles.selected]}
        >
          {picture}
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {index === selected && <Icon name="a-tongyongaHduigou" size={18} color={color.primary} />}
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
