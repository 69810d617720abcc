import { View } from 'react-native';

import { UploadMark } from '@/components/FilePicker/UploadMark';

import { Avatar } from './Avatar';
import type { useChangeAvatar } from './useChangeAvatar';

type Props = Pick<ReturnType<typeof useChangeAvatar>, 'url' | 'state'> & { size: number };

/** The signed-in user's picture, or the one that is taking its place. */
export function OwnAvatar({ url, state, size }: Props) {
  return (
    <View>
      <Avatar url={url} size={size} />
      <UploadMark state={state} style={{ borderRadius: size / 2 }} />
    </View>
  );
}
