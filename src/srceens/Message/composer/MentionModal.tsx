import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';

import { VirtualList } from '@/components/BaseList/VirtualList';
import { Pressable } from '@/components/Button/Pressable';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { PageTitle } from '@/components/Layout/PageTitle';
import { ModalLayer } from '@/components/Sheet/ModalLayer';
import { color, space, text } from '@/components/theme';
import type { User } from '@/services/permissioncenter/amUser';
import { messageStore } from '@/store/messageStore';
import { useLoad } from '@/utils/useLoad';

import { PersonAvatar } from '../PersonAvatar';

type Props = {
  visible: boolean;
  onClose: () => void;
  onPick: (person: { id: string; name: string }) => void;
};

/** Everybody who can be mentioned. */
export function MentionModal({ visible, onClose, onPick }: Props) {
  const users = useStore(messageStore, (state) => state.allUserList);
  const { bottom } = useSafeAreaInsets();
  const title = `用户列表${users.length}`;
  return (
    <ModalLayer label={title} visible={visible} onClose={onClose} contentStyle={styles.window}>
      {(close) => (
        <>
          <View style={styles.header}>
            <BackIcon isClose onPress={close} />
            <PageTitle style={styles.title}>{title}</PageTitle>
          </View>
          {users.length === 0 ? (
            <MissingUsers />
          ) : (
            <VirtualList
              data={users}
              keyExtractor={({ id }) => id}
              getItemLayout={rowLayout}
              renderItem={({ item }) => (
                <UserRow user={item} onPress={() => onPick({ id: item.id, name: item.nickName })} />
              )}
              contentContainerStyle={{ paddingBottom: bottom }}
            />
          )}
        </>
      )}
    </ModalLayer>
  );
}

const loadUsers = () => messageStore.getState().getAllUserList();

/** The conversation has asked for the users when it opened. If there are none, this asks once more. */
function MissingUsers() {
  return <Loaded load={useLoad(loadUsers, 'all')}>{() => null}</Loaded>;
}

function UserRow({ user, onPress }: { user: User; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <PersonAvatar url={user.headImgUrl} name={user.nickName} size={40} />
      <Text numberOfLines={1} style={styles.name}>
        {user.nickName}
      </Text>
    </Pressable>
  );
}

const rowHeight = 56;
const rowLayout = (_data: unknown, index: number) => ({
  index,
  length: rowHeight,
  offset: index * rowHeight,
});

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    top: '20%',
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: color.background,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: space.m,
  },
  // In the middle of the screen, beside the glyph.
  title: { flex: 1, marginRight: 24, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    height: rowHeight,
    paddingHorizontal: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.border,
  },
  pressed: { opacity: 0.8 },
  name: { ...text.body, flex: 1 },
});
