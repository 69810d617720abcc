import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { idOf } from '@/business/QualityCheck/choices';
import { washingOf } from '@/business/TechPack/sizes';
import { Collapse } from '@/components/Card/Collapse';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { FormItem } from '@/components/Form/FormItem';
import { EditorPage } from '@/components/Layout/EditorPage';
import type { ColumnDefinition } from '@/components/Table/columns';
import { Table } from '@/components/Table/Table';
import { Fact } from '@/components/Text/Fact';
import { color, panel, space } from '@/components/theme';
import type {
  InstructeDataDetail,
  SizeInstructeData,
} from '@/services/developecenter/standardInfoPackage';
import type { QcSizeValue } from '@/services/productordercenter/productQc';
import { asList } from '@/utils/asList';
import { goBack } from '@/utils/goBack';
import { together } from '@/utils/together';

import type { SizeName } from '../kind';
import { sizeText, withStored } from '../rows';
import { useReference } from '../useReference';
import type { Draft } from './drafts';
import { isSettled } from './isSettled';

type Props = { title: string; draft: Draft };

/** What each size measures, at every position of the size instruction. */
export function SizeCheckList({ title, draft }: Props) {
  const { subjectId, orderId, originType } = draft.getValues();
  const question = { subjectId: idOf(subjectId), orderId, originType };
  const { subject, size, sizes } = useReference(draft.kind, question);
  const load = together(subject, size, sizes);
  if (isSettled(load)) {
    return (
      <Measurements
        title={title}
        draft={draft}
        positions={asList(size.data?.sizeInstructeDatas)}
        // A size instruction may have sizes that its style has no more.
        sizes={[...(subject.data?.sizes ?? []), ...asList(sizes.data)]}
      />
    );
  }
  return (
    <EditorPage title={title}>
      <Loaded load={load}>{() => <Empty />}</Loaded>
    </EditorPage>
  );
}

type MeasurementsProps = Props & { positions: SizeInstructeData[]; sizes: SizeName[] };

function Measurements({ title, draft, positions, sizes }: MeasurementsProps) {
  const cells = positions.flatMap(({ instructeDataDetails }) => asList(instructeDataDetails));
  const form = useForm<{ qcSizes: QcSizeValue[] }>({
    defaultValues: {
      qcSizes: withStored<QcSizeValue>(
        cells.map(({ id, sizeInstructeDataId }) => ({
          id,
          preProductSampleQcId: null,
          sizeDetailId: sizeInstructeDataId,
        })),
        draft.getValues('qcSizes'),
        ({ id }) => id,
      ),
    },
  });
  const [open, setOpen] = useState<number[]>([]);
  const save = () => {
    draft.setValue('qcSizes', form.getValues('qcSizes'));
    goBack();
  };

  const toRow = (cell: InstructeDataDetail, position: SizeInstructeData): Row => {
    const name = sizes.find(({ sizeId }) => sizeId === cell.sizeId)?.sizeName;
    const shape = cell.shapeName && `[${cell.shapeName}]`;
    return {
      place: cells.indexOf(cell),
      label: sizeText({
        sizeName: name,
        shapeName: name ? shape : cell.shapeName,
        washing: washingOf(cell.washType),
      }),
      sizeData: cell.sizeData,
      tolerance: position.errorRangeMinus,
      step: position.differentRange,
    };
  };
  return (
    <FormProvider {...form}>
      <EditorPage title={title} onSave={save}>
        {positions.length === 0 ? (
          <Empty />
        ) : (
          <Collapse
            sections={positions.map((position) => ({
              title: position.measuringPosition || '-',
              content: (
                <Position
                  method={position.measuringMethod}
                  rows={asList(position.instructeDataDetails).map((cell) => toRow(cell, position))}
                />
              ),
            }))}
            activeSections={open}
            onChange={setOpen}
            customStyle={styles.list}
            sectionContainerStyle={styles.section}
          />
        )}
      </EditorPage>
    </FormProvider>
  );
}

type Row = {
  /** The index of the row's measurement in the form. */
  place: number;
  label: string;
  sizeData?: number | string | null;
  tolerance?: number | string | null;
  step?: number | string | null;
};

const columns: ColumnDefinition<Row>[] = [
  { title: '尺码', dataIndex: 'label', width: 150, fixed: 'left' },
  { title: '参考值', dataIndex: 'sizeData', width: 80 },
  { title: '公差', dataIndex: 'tolerance', width: 80 },
  { title: '档差', dataIndex: 'step', width: 80 },
];

const decimal = { mode: 'decimal' } as const;

function Position({ method, rows }: { method: string | null | undefined; rows: Row[] }) {
  return (
    <View>
      <Fact label="测量方法：" value={method} style={styles.method} />
      <Table columns={columns} data={rows} />
      {rows.map(({ place, label }) => (
        <FormItem
          key={place}
          name={`qcSizes.${place}.measuredValue`}
          title={label}
          componentType="number"
          placeholder="测量尺寸"
          numberComponents={decimal}
          showBorder
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.s, marginTop: 0, backgroundColor: color.background },
  section: panel,
  method: { marginBottom: space.s },
});
