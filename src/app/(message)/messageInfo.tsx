import { useLocalSearchParams } from 'expo-router';

import { MessageInfo } from '@/srceens/Message/MessageInfo';

export default function MessageInfoRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <MessageInfo id={id} />;
}
