import { pickBy } from 'es-toolkit';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { byColour } from '@/business/Production/byColour';
import { DataSource } from '@/business/Production/DataSource';
import { Quantities } from '@/business/Production/Quantities';
import { ReportEnd } from '@/business/Production/ReportEnd';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { uploaded, type KeptFile } from '@/components/FilePicker/uploads';
import { FormItem } from '@/components/Form/FormItem';
import { EditorPage } from '@/components/Layout/EditorPage';
import { panel, space } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import {
  getProductionFollowUpId,
  postProductionFollowUpIdFetchProductionNodeSkuInfo,
  postProductionFollowUpIdFetchReportProgress,
  postProductionFollowUpIdSaveReportProgress,
  type FollowUpSkuInfo,
  type NodeReportProgress,
  type ProductionFollowUp,
  type ProductionNode,
} from '@/services/oms/productionFollowUp';
import { asList } from '@/utils/asList';
import { withCode } from '@/utils/text';
import { together } from '@/utils/together';
import { useFinalSubmit } from '@/utils/useFinalSubmit';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { NodeFigures } from './NodeFigures';
import { returnToDetail, TAB } from './openDetail';
import {
  coloursOf,
  filledFrom,
  formOfReport,
  missingIn,
  sectionsOf,
  toRequest,
  type ReportForm,
} from './reportForm';
import { stepsOf } from './steps';

type ReportQuestion = { id: string; productionNodeId: string; reportRecordId: string };

const loadReport = ({ id, ...report }: ReportQuestion) =>
  postProductionFollowUpIdFetchReportProgress({ id }, report);

/** Reports how far a node is, or changes an earlier report. */
export function ReportProgress() {
  const { id = '0', fid = '', pid = '', nodeId } = useRouteTexts<'id' | 'fid' | 'pid' | 'nodeId'>();
  const isNew = id === '0';
  const followUp = useLoad(getProductionFollowUpId, fid ? { id: fid } : null);
  const report = useLoad(
    loadReport,
    isNew || !fid ? null : { id: fid, productionNodeId: pid, reportRecordId: id },
  );
  const start = together(followUp, ...(isNew ? [] : [report]));
  if (start.data === undefined || (!isNew && !report.data)) {
    return (
      <EditorPage title={title}>
        <Loaded load={start}>{() => <Empty />}</Loaded>
      </EditorPage>
    );
  }
  return (
    <Editor
      followUpId={fid}
      followUp={followUp.data ?? null}
      report={report.data ?? null}
      reportId={isNew ? undefined : id}
      nodeId={nodeId}
    />
  );
}

const title = '汇报进度';

const dataSources = [
  { value: '1', label: '采购数量' },
  { value: '2', label: '裁剪数量' },
  { value: '3', label: '上个节点汇报数' },
];

type EditorProps = {
  followUpId: string;
  followUp: ProductionFollowUp | null;
  /** Null for a new one. */
  report: NodeReportProgress | null;
  reportId: string | undefined;
  /** The node that shall be chosen at first. */
  nodeId: string | undefined;
};

function Editor({ followUpId, followUp, report, reportId, nodeId }: EditorProps) {
  const skus = asList(followUp?.skuInfos);
  const nodes = stepsOf(followUp).filter(({ isCompleted }) => !isCompleted);
  const form = useForm<ReportForm>({
    defaultValues: report ? formOfReport(report, skus) : newForm(nodes, nodeId),
  });
  const chosenId = useWatch({ control: form.control, name: 'chosenId' });
  const node = report ?? nodes.find(({ id }) => id === chosenId);
  const asked = sectionsOf(node?.reportingMethod);

  const save = useFinalSubmit(async () => {
    const filled = form.getValues();
    const missing = missingIn(filled, asked, skus.length);
    if (missing) return Toast.warn(missing);
    const files = await uploaded<KeptFile>(filled.files);
    const filePaths = files.map(({ url }) => url ?? '');
    const request = toRequest(filled, { asked, skus, filePaths, id: reportId });
    await postProductionFollowUpIdSaveReportProgress({ id: followUpId }, request);
    Toast.success('操作成功');
    return () => returnToDetail({ id: followUpId, tab: TAB.REPORTS, nodeId: filled.chosenId });
  });

  return (
    <EditorPage title={title} onSave={save}>
      <FormProvider {...form}>
        <View style={styles.page}>
          <View style={styles.card}>
            <FormItem
              name="node"
              title="当前节点"
              componentType="select"
              options={
                report
                  ? [{ value: report.productionNodeId, label: report.productionNodeName }]
                  : nodes.map(({ id, productionNodeName }) => ({
                      value: id,
                      label: productionNodeName,
                    }))
              }
              disabled={report !== null}
              onFieldPress={
                !report && nodes.length === 0
                  ? () => Toast.warn('暂无生产节点，请联系客户完成相关配置')
                  : undefined
              }
              onConfirm={([{ value }]) => {
                form.setValue('node', String(value));
                form.setValue('chosenId', String(value));
                // The quantities were taken over for another node.
                form.setValue('source', '');
              }}
              required
            />
            <View style={styles.figures}>
              <NodeFigures node={node} />
            </View>
          </View>
          <View style={styles.card}>
            <DataSource
              options={dataSources}
              load={async (productionNodeId, source) => {
                const reply = await postProductionFollowUpIdFetchProductionNodeSkuInfo(
                  { id: followUpId },
                  { productionNodeId, productionNodeDataSource: String(source) },
                );
                return pickBy(filledFrom(asList(reply), skus), (_, section) =>
                  asked.includes(section),
                );
              }}
            />
            <FormItem name="files" title="上传附件" componentType="pictures" showBorder />
            {asked.includes('skus') && <Quantities groups={sizeRows(skus)} />}
            {asked.includes('colours') && <Quantities groups={[{ rows: colourRows(skus) }]} />}
            {asked.includes('totalQuantity') && (
              <FormItem
                name="totalQuantity"
                title="总数量"
                componentType="number"
                required
                showBorder
              />
            )}
            <ReportEnd hasTime={asked.includes('reportTime')} />
          </View>
        </View>
      </FormProvider>
    </EditorPage>
  );
}

function newForm(nodes: readonly ProductionNode[], nodeId: string | undefined): ReportForm {
  const node = nodeId ? nodes.find(({ id }) => id === nodeId) : nodes[0];
  return { node: node?.id, chosenId: node?.id, skus: [], colours: [], files: [] };
}

const sizeRows = (skus: readonly FollowUpSkuInfo[]) =>
  byColour(skus, ({ color, colorName }) => withCode(color, colorName)).map(({ code, places }) => ({
    title: code,
    rows: places.map((place) => ({
      name: `skus.${place}`,
      label: `${skus[place].size ?? ''}(${skus[place].shape || '-'})`,
    })),
  }));

const colourRows = (skus: readonly FollowUpSkuInfo[]) =>
  coloursOf(skus).map(({ code, places }, place) => ({
    name: `colours.${place}`,
    label: `${code ?? ''}(${skus[places[0]].colorName || '-'})`,
  }));

const styles = StyleSheet.create({
  page: { gap: space.s, padding: space.m },
  card: { ...panel, paddingHorizontal: space.m },
  figures: { paddingBottom: space.m },
});
