import { Linking, ScrollView, StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { PopUp } from '@/components/Sheet/PopUp';
import { color, text } from '@/components/theme';
import { phoneKind } from '@/device/phoneKind';
import type { SupplierContact, SupplierRecord } from '@/services/developecenter/supplier';
import { settings } from '@/utils/settings';
import { getOS } from '@/utils/version';

import { directionsTo } from './office';

type CallProps = { contacts: SupplierContact[]; visible: boolean; onClose: () => void };

/** Whom to call. It stays open, for the next one when nobody answers. */
export function CallSheet({ contacts, visible, onClose }: CallProps) {
  return (
    <PopUp title="拨打电话" visible={visible} closeModal={onClose}>
      <ScrollView>
        {contacts.map(({ contactName, contactPhone }, index) => (
          <Pressable
            key={index}
            role="button"
            onPress={() => openOutside(`tel:${contactPhone ?? ''}`)}
            style={styles.row}
          >
            <Text style={text.body}>{contactPhone}</Text>
            <Text style={text.note}>{contactName}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </PopUp>
  );
}

const apps = [
  { label: '高德地图', value: 'gd' },
  { label: '百度地图', value: 'bd' },
] as const;

type DirectionsProps = { supplier: SupplierRecord; visible: boolean; onClose: () => void };

export function DirectionsSheet({ supplier, visible, onClose }: DirectionsProps) {
  const show = (app: 'gd' | 'bd') => {
    // A browser on a phone hands the address to the same app.
    const os = (getOS() === 'web' && phoneKind(navigator.userAgent)) || getOS();
    openOutside(directionsTo(supplier, { app, os, source: settings.mapSource }));
  };
  return (
    <PopUp title="导航" visible={visible} closeModal={onClose}>
      {apps.map(({ label, value }) => (
        <Pressable key={value} role="button" onPress={() => show(value)} style={styles.row}>
          <Text style={text.body}>{label}</Text>
        </Pressable>
      ))}
    </PopUp>
  );
}

/** Without an app that takes the address, nothing happens and the sheet stays. */
export const openOutside = (address: string) => {
  Linking.openURL(address).catch(() => {});
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 66,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
});
