import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function InformationPackagePageRoute() {
  return <Placeholder name="InformationPackagePage" />;
}
