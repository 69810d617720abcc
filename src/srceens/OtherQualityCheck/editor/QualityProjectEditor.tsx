import { useRef, useState } from 'react';
import { FormProvider, useFieldArray, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { AddItemButton } from '@/business/QualityCheck/AddItemButton';
import { noMarks } from '@/business/QualityCheck/itemMarks';
import { QualityItemSheet } from '@/business/QualityCheck/QualityItemSheet';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Empty } from '@/components/Empty/Empty';
import { FormItem } from '@/components/Form/FormItem';
import { Icon } from '@/components/Icon/Icon';
import { EditorPage } from '@/components/Layout/EditorPage';
import { PageFooter } from '@/components/Layout/PageFooter';
import { color, panel, space, text } from '@/components/theme';
import { goBack } from '@/utils/goBack';

import type { Draft } from './drafts';
import type { ItemValues } from './values';
import { Verdict } from './Verdict';

const customItem: ItemValues = { qcProjectName: '', qcQualifiedStatus: false };

/** What was looked at, and whether it is qualified. */
export function QualityProjectEditor({ title, draft }: { title: string; draft: Draft }) {
  const [qcQualities] = useState(() => draft.getValues('qcQualities'));
  const form = useForm({ defaultValues: { qcQualities } });
  const items = useFieldArray({ control: form.control, name: 'qcQualities', keyName: 'key' });
  const [isPicking, setPicking] = useState(false);
  const [marks, setMarks] = useState(noMarks);

  const list = useRef<ScrollView>(null);
  /** What is new stands at the end, and comes into view. */
  const hasAdded = useRef(false);
  const add = (more: ItemValues[]) => {
    hasAdded.current = true;
    items.append(more, { shouldFocus: false });
  };
  const pick = () => {
    setMarks(noMarks);
    setPicking(true);
  };
  const save = () => {
    draft.setValue('qcQualities', form.getValues('qcQualities'));
    goBack();
  };
  return (
    <FormProvider {...form}>
      <EditorPage
        title={title}
        onSave={save}
        scroll={false}
        footer={
          <PageFooter>
            <AddItemButton label="添加自定义项目" onPress={() => add([customItem])} />
            <AddItemButton label="添加质检项目" onPress={pick} />
          </PageFooter>
        }
      >
        <View style={styles.panel}>
          {items.fields.length === 0 ? (
            <Empty />
          ) : (
            <ScrollView
              ref={list}
              keyboardShouldPersistTaps="handled"
              onContentSizeChange={() => {
                if (hasAdded.current) list.current?.scrollToEnd();
                hasAdded.current = false;
              }}
            >
              {items.fields.map(({ key }, index) => (
                <Item key={key} index={index} onRemove={() => items.remove(index)} />
              ))}
            </ScrollView>
          )}
        </View>
        <QualityItemSheet
          visible={isPicking}
          onClose={() => setPicking(false)}
          marks={marks}
          onMark={setMarks}
          onConfirm={(picked) => add(picked.map((item) => ({ ...item, qcQualifiedStatus: false })))}
        />
      </EditorPage>
    </FormProvider>
  );
}

function Item({ index, onRemove }: { index: number; onRemove: () => void }) {
  const title = `项目${index + 1}`;
  const name = `qcQualities.${index}`;
  return (
    <View testID="item" style={styles.item}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <SmallPressable role="button" aria-label={`删除${title}`} onPress={onRemove}>
          <Icon name="a-tongyongaNlajitong" size={16} color={color.remove} />
        </SmallPressable>
      </View>
      <FormItem name={`${name}.qcProjectName`} title="项目名称" componentType="input" showBorder />
      <Verdict name={`${name}.qcQualifiedStatus`} title="是否合格" showBorder />
      <FormItem name={`${name}.remark`} title="备注" componentType="input" />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...panel, flex: 1, marginHorizontal: space.m, overflow: 'hidden' },
  item: {
    paddingHorizontal: space.m,
    borderBottomWidth: space.s,
    borderBottomColor: color.background,
  },
  head: { flexDirection: 'row', alignItems: 'center', height: 48 },
  title: { ...text.strong, flex: 1 },
});
