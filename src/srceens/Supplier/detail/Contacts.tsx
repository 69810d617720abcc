import { Image, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { enabledStates } from '@/components/Status/enabledStates';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { space, text } from '@/components/theme';
import { asList } from '@/utils/asList';
import { formatCardNumber } from '@/utils/text';

import { openOutside } from '../ReachSheets';
import { counted, Section } from './Section';
import type { SectionProps } from './types';

/** Whom to call at the supplier's. */
export function Contacts({ detail: { supplierContacts } }: SectionProps) {
  return (
    <Section title={counted('联系方式', supplierContacts)}>
      {asList(supplierContacts).map(({ contactName, position, contactPhone, status }, index) => (
        <View key={index} style={styles.row}>
          <Image source={require('../../../../assets/avatar.png')} style={styles.avatar} />
          <Pressable
            role="button"
            onPress={() => openOutside(`tel:${contactPhone ?? ''}`)}
            style={styles.contact}
          >
            <Text numberOfLines={1} style={text.strong}>
              {contactName}
              {Boolean(position) && <Text style={styles.position}> | {position}</Text>}
            </Text>
            <View style={styles.number}>
              <Text style={text.note}>{formatCardNumber(contactPhone) || '-'}</Text>
              <Image source={require('../../../../assets/phone.png')} style={styles.phone} />
            </View>
          </Pressable>
          <StatusWrapper options={enabledStates} value={status ?? 0} />
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  contact: { flex: 1 },
  position: { ...text.note, fontWeight: 'normal' },
  number: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  phone: { width: 14, height: 14 },
});
