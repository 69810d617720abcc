import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function DownloadPageRoute() {
  return <Placeholder name="DownloadPage" />;
}
