import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function BaseInfoRenderRoute() {
  return <Placeholder name="BaseInfoRender" />;
}
