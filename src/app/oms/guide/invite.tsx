export { InvitePage as default } from '@/srceens/oms/Guide/InvitePage';
