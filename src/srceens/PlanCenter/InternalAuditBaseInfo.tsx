import { FactPairs } from '@/business/Sample/FactPairs';
import { SectionCard } from '@/components/Card/SectionCard';
import type { InternalAuditProductDetail } from '@/services/developecenter/internalAudit';
import { formatText } from '@/utils/format';

export function InternalAuditBaseInfo({ sample }: { sample: InternalAuditProductDetail | null }) {
  return (
    <SectionCard title="基本信息">
      <FactPairs
        facts={[
          ['品牌', formatText(sample?.brandName)],
          ['品类', formatText(sample?.productCategoryName)],
          ['波段', formatText(sample?.bandName)],
          ['年份', formatText(sample?.yearName)],
          ['季节', formatText(sample?.seasonName)],
          ['性别', formatText(sample?.genderName)],
          ['系列', formatText(sample?.seriesName)],
          ['设计师', formatText(sample?.designName)],
          ['成本价', formatText(sample?.costPrice)],
          ['吊牌价', formatText(sample?.tagPrice)],
        ]}
      />
    </SectionCard>
  );
}
