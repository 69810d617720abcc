import { useLocalSearchParams } from 'expo-router';

import { MyTask } from '@/srceens/ProofingWork/task/MyTask';

export default function MyTaskRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <MyTask code={id} />;
}
