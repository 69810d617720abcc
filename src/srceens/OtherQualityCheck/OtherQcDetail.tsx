import { sumBy } from 'es-toolkit';
import { View } from 'react-native';

import { QcAdvice } from '@/business/QualityCheck/QcAdvice';
import { QcBaseInfo } from '@/business/QualityCheck/QcBaseInfo';
import { QcDetailPage } from '@/business/QualityCheck/QcDetailPage';
import { ownPicture, SubjectCard } from '@/business/QualityCheck/SubjectCard';
import { TechnologyView } from '@/business/QualityCheck/TechnologyView';
import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import { space } from '@/components/theme';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { FROM_ORDER, type QcKind } from './kind';
import { MaterialTable } from './MaterialTable';
import { QualitySection } from './QualitySection';
import { QuantitySection } from './QuantitySection';
import { withUnordered } from './rows';
import { SizeSection } from './SizeSection';
import { useReference } from './useReference';

export function OtherQcDetail({ kind, id }: { kind: QcKind; id: string }) {
  const load = useLoad(kind.loadCheck, { id }, { refreshOnReturn: true });
  const { subjectId, orderId, originType } = load.data ?? {};
  const isOrdered = originType === FROM_ORDER;
  const reference = useReference(kind, { subjectId, orderId, originType });
  const ordered = useLoad(
    kind.loadOrdered,
    isOrdered && subjectId && orderId ? { orderId, subjectId } : null,
  );
  const { subject, technology, materials } = reference;
  const skus = subject.data?.skus;

  return (
    <QcDetailPage
      load={load}
      title={`${kind.name}详情`}
      header={(check) => (
        <SubjectCard
          url={ownPicture(subject.data)}
          name={subject.data?.name}
          code={subject.data?.code}
          facts={[[`${kind.order.title}：`, check.orderCode]]}
          status={check.status}
          figures={[
            { title: '质检员', value: check.qcManName || '-' },
            {
              title: '质检数量',
              value: sumBy(check.counted, (line) => Number(line.qcQuantity) || 0) || '-',
            },
            { title: '质检结果', value: check.qcResultName || '-' },
          ]}
        />
      )}
      tabs={(check) => [
        {
          key: 'baseInfo',
          title: '基本信息',
          component: (
            <QcBaseInfo
              order={check}
              type={{ label: `${kind.orderType.title}:`, value: check.orderType }}
              supplier={kind.supplierOf(check)}
            />
          ),
        },
        {
          key: 'inspection',
          title: '质检详情',
          component: (
            <QuantitySection
              check={check}
              skus={
                isOrdered
                  ? { ...ordered, data: ordered.data && withUnordered(ordered.data, skus ?? []) }
                  : { ...subject, data: skus }
              }
            />
          ),
        },
        {
          key: 'quality',
          title: '品质质检',
          component: <QualitySection items={check.qcQualities} />,
        },
        {
          key: 'size',
          title: '尺寸质检',
          component: <SizeSection kind={kind} check={check} reference={reference} />,
        },
        {
          key: 'BOM',
          title: '物料清单',
          component: (
            <Card title="物料清单">
              <Loaded load={materials}>
                {() => (
                  <View style={{ paddingBottom: space.m }}>
                    <MaterialTable data={asList(materials.data?.treeList)} />
                  </View>
                )}
              </Loaded>
            </Card>
          ),
        },
        {
          key: 'technologyDetail',
          title: '工艺指示',
          component: (
            <Card title="工艺指示">
              <Loaded load={technology}>
                {() => <TechnologyView instruction={technology.data} isShort />}
              </Loaded>
            </Card>
          ),
        },
        { key: 'result', title: '整改意见', component: <QcAdvice order={check} /> },
      ]}
    />
  );
}
