import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function CalendarPageRoute() {
  return <Placeholder name="CalendarPage" />;
}
