import { DrawingPage } from '@/business/TechPack/DrawingPage';
import { Loaded } from '@/components/Empty/Loaded';
import {
  getInformationPackageAttachment,
  type PackageQuery,
} from '@/services/oms/informationPackage';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

export function Drawings({ style }: { style: PackageQuery | null }) {
  const load = useLoad(getInformationPackageAttachment, style);
  return (
    <Loaded load={load}>
      {(drawings) => (
        <DrawingPage
          files={asList(drawings?.packageAttachments)}
          remark={drawings?.patternAttachmentRemark}
        />
      )}
    </Loaded>
  );
}
