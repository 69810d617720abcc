import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ReturnGoodsPageRoute() {
  return <Placeholder name="ReturnGoodsPage" />;
}
