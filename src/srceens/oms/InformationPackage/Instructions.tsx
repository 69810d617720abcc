import { ProcessPage } from '@/business/TechPack/ProcessPage';
import { readRichText } from '@/business/TechPack/richText';
import { Loaded } from '@/components/Empty/Loaded';
import {
  getInformationPackageTechnologyInstructe,
  type PackageQuery,
} from '@/services/oms/informationPackage';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

export function Instructions({ style }: { style: PackageQuery | null }) {
  const load = useLoad(getInformationPackageTechnologyInstructe, style);
  return (
    <Loaded load={load}>
      {(instruction) => (
        <ProcessPage
          instructions={[
            { label: '裁剪要求', desc: readRichText(instruction?.cuttingRequirements) },
            { label: '后道工序', desc: readRichText(instruction?.subsequentProcess) },
            { label: '验收标准', desc: readRichText(instruction?.acceptanceCriteria) },
          ]}
          categories={asList(instruction?.technologyInstructeCategories)}
          pictures={asList(instruction?.technologyInstructeImages).map((image) => ({
            url: image.imgUrl,
            markers: asList(image.technologyInstructeImageDetails),
          }))}
          files={asList(instruction?.attachments).map(({ url }) => ({ uri: url }))}
        />
      )}
    </Loaded>
  );
}
