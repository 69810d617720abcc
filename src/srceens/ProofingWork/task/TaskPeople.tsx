import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { colorObj, IProgress } from '@/business/ProofingScan/progress';
import { groupByPerson } from '@/business/ProofingScan/shares';
import { Avatar } from '@/components/Avatar/Avatar';
import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';
import type { MyTaskDto } from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';

import { MultiplePeopleTaskDetailModal } from './MultiplePeopleTaskDetailModal';

/** Whose task it is. Of a shared one the first three, and all of them in a sheet. */
export function TaskPeople({ task }: { task: MyTaskDto }) {
  const [isOpen, setOpen] = useState(false);
  if (!task.multiParticipation) {
    return (
      <View style={styles.people}>
        <Avatar url={task.imgUrl} size={32} />
        <Text numberOfLines={1} style={styles.name}>
          {task.chargePersonName}
        </Text>
      </View>
    );
  }
  const people = groupByPerson(asList(task.skuDtos));
  return (
    <>
      <Pressable
        role="button"
        aria-label="多人任务详情"
        onPress={() => setOpen(true)}
        style={styles.people}
      >
        {people.slice(0, 3).map(({ chargePersonId, imgUrl, shares }) => (
          <View key={chargePersonId ?? ''}>
            <Avatar url={imgUrl} size={32} />
            <Image
              source={(colorObj[shares[0].progress] ?? colorObj[IProgress.NOTSTARTED])?.badge}
              style={styles.badge}
            />
          </View>
        ))}
        {people.length > 3 && <Text style={styles.count}>{people.length}</Text>}
        <Icon name="youlayou" size={20} color={color.secondary} />
      </Pressable>
      <MultiplePeopleTaskDetailModal
        people={people}
        visible={isOpen}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  people: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 44,
    flexShrink: 0,
    marginLeft: 'auto',
  },
  name: { ...text.body, maxWidth: 72 },
  badge: { position: 'absolute', right: -2, bottom: -2, width: 12, height: 12 },
  count: {
    width: 32,
    height: 32,
    borderRadius: 16,
    overflow: 'hidden',
    lineHeight: 32,
    textAlign: 'center',
    color: color.text,
    backgroundColor: color.faint,
  },
});
