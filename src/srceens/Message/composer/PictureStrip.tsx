import { ScrollView, StyleSheet } from 'react-native';
import { useStore } from 'zustand';

import { retryUpload } from '@/components/FilePicker/uploads';
import { PictureTile } from '@/components/ImagePicker/PictureTile';
import { space } from '@/components/theme';
import type { MessageSession } from '@/services/messagecenter/messageSession';

import { outbox, removePicture, sendPicture } from './outbox';

type Props = { conversation: MessageSession; onShown: () => void };

/** The pictures that are still on their way to a conversation, and those that didn't get there. */
export function PictureStrip({ conversation, onShown }: Props) {
  const { id } = conversation.object;
  const pictures = useStore(outbox, (all) => all[id])?.filter(({ state }) => state !== 'done');
  if (!pictures?.length) return null;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {pictures.map(({ file, state }, index) => (
        <PictureTile
          key={file.uri}
          url={file.uri}
          name={`第${index + 1}张`}
          upload={{
            state,
            retry: () => {
              retryUpload(file);
              void sendPicture(conversation, file, onShown);
            },
          }}
          onRemove={() => removePicture(id, file)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { paddingHorizontal: space.m, paddingTop: space.s },
});
