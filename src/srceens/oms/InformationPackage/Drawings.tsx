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
      {(drawings) => {
        const files = asList(drawings?.packageAttachments);
        // The remark is one on the drawings: without any it isn't shown either.
        const remark = files.length > 0 ? (drawings?.patternAttachmentRemark ?? '') : null;
        return <DrawingPage files={files} remark={remark} />;
      }}
    </Loaded>
  );
}
