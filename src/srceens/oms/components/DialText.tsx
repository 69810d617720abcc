import { useState } from 'react';
import { Linking, Text } from 'react-native';

import { AlertModal } from '@/components/Sheet/AlertModal';
import { color } from '@/components/theme';

/** A text in which each number can be dialled. It stands in the text of its owner. */
export function DialText({ children }: { children: string | null }) {
  const [refused, setRefused] = useState('');
  const dial = (number: string) => {
    // Asked beforehand whether it can dial, a phone says no for reasons of its own.
    Linking.openURL(`tel:${number}`).catch(() => setRefused(number));
  };
  return (
    <>
      {(children ?? '').split(/([\d-]+)/).map((piece, index) =>
        // The numbers stand between the other pieces.
        index % 2 === 0 ? (
          piece
        ) : (
          <Text
            key={index}
            role="link"
            onPress={() => dial(piece)}
            style={{ color: color.primary }}
          >
            {piece}
          </Text>
        ),
      )}
      <AlertModal
        message={`您的设备不支持该功能，请手动拨打 ${refused}`}
        visible={refused !== ''}
        onClose={() => setRefused('')}
      />
    </>
  );
}
