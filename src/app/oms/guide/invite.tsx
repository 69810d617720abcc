import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function InvitePageRoute() {
  return <Placeholder name="InvitePage" />;
}
