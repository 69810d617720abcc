import { useState } from 'react';
import { Linking, Text } from 'react-native';

import { AlertModal } from '@/components/Sheet/AlertModal';
import { color } from '@/components/theme';

/** A text in which each number can be dialled. To be used inside of a `Text`. */
export function DialText({ children }: { children: string | null }) {
  const [refused, setRefused] = useState('');
  const dial = (number: string) => {
    // `canOpenURL` isn't asked before: it may say no on a phone that can dial.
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
