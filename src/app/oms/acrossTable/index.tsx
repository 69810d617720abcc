import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function AcrossTablePageRoute() {
  return <Placeholder name="AcrossTablePage" />;
}
