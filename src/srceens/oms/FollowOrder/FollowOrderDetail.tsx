import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Loaded } from '@/components/Empty/Loaded';
import { TabbedPage, type PageTab } from '@/components/Layout/TabbedPage';
import { space, text } from '@/components/theme';
import { getProductionFollowUpId, type ProductionNode } from '@/services/oms/productionFollowUp';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { BaseInfo } from './BaseInfo';
import { DeliveryLog } from './DeliveryLog';
import { ExceptionLog } from './ExceptionLog';
import { ReportLog } from './ReportLog';

type Parameter = 'id' | 'floWUpId' | 'curTab' | 'progressId';

/** The making of one style, with all that was delivered and reported. */
export function FollowOrderDetail() {
  const route = useRouteTexts<Parameter>();
  const { id: pathId = '', floWUpId, curTab, progressId } = route;
  const id = floWUpId || pathId;
  const load = useLoad(getProductionFollowUpId, id ? { id } : null, {
    refreshOnReturn: true,
  });
  const nodes = asList(load.data?.productionNodes);
  // A tap counts until a report leads here again, even for the same node as before.
  const [tapped, setTapped] = useState<{ nodeId: string; asked: typeof route }>();
  const place =
    tapped?.asked === route ? placeOf(nodes, tapped.nodeId, 0) : placeOf(nodes, progressId, 1);

  const tabs: PageTab[] = [
    {
      key: 'baseInfo',
      title: '基本信息',
      render: () => <Loaded load={load}>{(record) => <BaseInfo followUp={record} />}</Loaded>,
    },
    {
      key: 'deliveryLog',
      title: '交付记录',
      render: () => (
        <Loaded load={load}>
          {(record) => <DeliveryLog deliveries={asList(record?.scheduledReleases)} />}
        </Loaded>
      ),
    },
    {
      key: 'reportLog',
      title: '汇报记录',
      render: () => (
        <Loaded load={load}>
          {(record) => (
            <ReportLog
              followUp={record}
              place={place}
              onChoose={(nodeId) => setTapped({ nodeId, asked: route })}
              correct={load.correct}
              reload={load.reload}
            />
          )}
        </Loaded>
      ),
    },
    {
      key: 'exceptionEvent',
      title: '异常事件',
      render: () => (
        <Loaded load={load}>
          {(record) => (
            <ExceptionLog followUp={record} correct={load.correct} reload={load.reload} />
          )}
        </Loaded>
      ),
    },
  ];

  const report = () =>
    router.push({
      pathname: '/oms/followOrder/progress/[id]',
      params: { id: '0', fid: id, nodeId: nodeToReport(nodes, place)?.id },
    });
  return (
    <TabbedPage
      title="订单详情"
      tabs={tabs}
      openTab={curTab}
      rightExtra={(openTab) =>
        openTab === 'reportLog' && (
          <SmallPressable role="link" hitSlop={space.m} onPress={report}>
            <Text style={text.link}>汇报进度</Text>
          </SmallPressable>
        )
      }
      rightStyle={styles.side}
    />
  );
}

/** The place of a node, but never one before `first`. */
function placeOf(nodes: readonly ProductionNode[], nodeId: string | undefined, first: number) {
  return Math.max(
    first,
    nodes.findIndex((node) => node.id === nodeId),
  );
}

/** A finished node takes no report: the first open one of all does. */
const nodeToReport = (nodes: readonly ProductionNode[], place: number) =>
  nodes[place]?.isCompleted ? nodes.find(({ isCompleted }) => !isCompleted) : nodes[place];

const styles = StyleSheet.create({ side: { width: 64 } });
