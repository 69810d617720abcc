import { MyTask } from '@/srceens/ProofingWork/task/MyTask';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function MyTaskRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <MyTask code={id} />;
}
