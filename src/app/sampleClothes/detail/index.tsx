import { SampleClothesDetail } from '@/srceens/SampleCirculate/SampleClothesDetail';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function SampleClothesDetailRoute() {
  const { id = '' } = useRouteTexts<'id'>();
  return <SampleClothesDetail key={id} id={id} />;
}
