import { MessageInfo } from '@/srceens/Message/MessageInfo';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function MessageInfoRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <MessageInfo id={id} />;
}
