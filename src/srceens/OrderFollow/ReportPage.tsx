import { router } from 'expo-router';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { uploaded } from '@/components/FilePicker/uploads';
import { BackIcon } from '@/components/Layout/BackIcon';
import { EditorPage } from '@/components/Layout/EditorPage';
import { panel, space } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import {
  getOrderFollowUpOrderFollowUpDetailFollowUpId,
  postOrderFollowUpGetReportDetailSkuInfo,
  postOrderFollowUpReportProgress,
  type FollowUpInfo,
  type ReportSkuInfo,
} from '@/services/productordercenter/orderFollowUp';
import { asList } from '@/utils/asList';
import { canGoBack, goBack } from '@/utils/goBack';
import { checkStatus, dataOf } from '@/utils/request';
import { useLoad } from '@/utils/useLoad';
import { useFinalSubmit } from '@/utils/useFinalSubmit';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { ReportFields } from './ReportFields';
import { missingIn, newForm, offeredNodes, toReport, type ReportForm } from './reportForm';

async function loadFollowUp(question: { followUpId: string }) {
  const detail = dataOf(await getOrderFollowUpOrderFollowUpDetailFollowUpId(question));
  const skuInfos = asList(await postOrderFollowUpGetReportDetailSkuInfo(question));
  return { followUpInfos: asList(detail?.followUpInfos), skuInfos };
}

/** Reports how far a node of an order is. */
export function ReportPage() {
  const route = useRouteTexts<'followUpId' | 'nodeId'>();
  const followUpId = checkUndefined(route.followUpId);
  const nodeId = checkUndefined(route.nodeId);
  const followUp = useLoad(loadFollowUp, followUpId ? { followUpId } : null);
  const nodes = offeredNodes(followUp.data?.followUpInfos ?? [], nodeId);
  if (!followUp.data || nodes.length === 0) {
    return (
      <EditorPage {...page}>
        <Loaded load={followUp}>{() => <Empty content="无可汇报节点" />}</Loaded>
      </EditorPage>
    );
  }
  return (
    <Editor
      followUpId={followUpId}
      nodes={nodes}
      skuInfos={followUp.data.skuInfos}
      askedId={nodeId}
    />
  );
}

/** A link to this page may have the text "undefined" in place of a missing value. */
const checkUndefined = (text = '') => (text === 'undefined' ? '' : text);

function close(): void {
  if (canGoBack()) goBack();
  else router.replace('/orderFollow');
}

const page = { title: '汇报', left: <BackIcon isClose onPress={close} />, action: '提交' };

type EditorProps = {
  followUpId: string;
  nodes: FollowUpInfo[];
  skuInfos: ReportSkuInfo[];
  /** The node that the page was opened for. */
  askedId: string;
};

function Editor({ followUpId, nodes, skuInfos, askedId }: EditorProps) {
  const form = useForm<ReportForm>({ defaultValues: newForm(nodes, skuInfos, askedId) });

  const submit = useFinalSubmit(async () => {
    const filled = form.getValues();
    const node = nodes.find(({ id }) => id === filled.chosenId);
    const missing = missingIn(filled, node);
    if (missing || !node) return Toast.warn(missing);
    const files = await uploaded(filled.files);
    const { code, message } = await postOrderFollowUpReportProgress({
      fileIds: files.map(({ id }) => id),
      ...toReport(filled, node, followUpId),
    });
    if (checkStatus(code).code !== 0) return Toast.fail(message || '汇报失败！');
    Toast.success(message || '保存成功！');
    return close;
  });

  return (
    <EditorPage {...page} onSave={submit}>
      <FormProvider {...form}>
        <View style={styles.card}>
          <ReportFields
            followUpId={followUpId}
            nodes={nodes}
            skuInfos={skuInfos}
            askedId={askedId}
          />
        </View>
      </FormProvider>
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, margin: space.m, paddingHorizontal: space.m },
});
