import { View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';

import { toOptions, useDictionary, useQcDictionary } from './choices';
import { MissingChoices } from './MissingChoices';

/**
 * The outcome of a check, in the form around: `qcResultId` (a `Held`), `files` and `suggest`, the advice
 * as plain text.
 */
export function ResultSection({ filesFirst = false }: { filesFirst?: boolean }) {
  const results = toOptions(useQcDictionary().QcResult);
  const dictionary = useDictionary();
  const files = (
    <Card key="files" title="附件" hasSetCollapsed={false}>
      <FormItem name="files" componentType="pictures" />
    </Card>
  );
  const result = (
    <Card key="result" title="质检结果" hasSetCollapsed={false}>
      <MissingChoices />
      <FormItem
        name="qcResultId"
        title="质检结果"
        componentType="select"
        options={results}
        load={dictionary}
      />
    </Card>
  );
  return (
    <View>
      {filesFirst ? [files, result] : [result, files]}
      <Card title="问题及整改建议" hasSetCollapsed={false}>
        <FormItem name="suggest" componentType="textArea" />
      </Card>
    </View>
  );
}
