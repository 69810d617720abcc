import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';

import { getOwnPerson } from '@/business/SampleGarment/person';
import type { Tab } from '@/business/SampleGarment/states';
import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';
import { useLoad } from '@/utils/useLoad';

import { kinds, toField, type BatchValues } from './batchForm';

type Props = { tab: Tab; onPersonPress: () => void };

/** Who borrows, brings back or takes over the garments: the signed-in user unless somebody is chosen. */
export function PersonFieldCard({ tab, onPersonPress }: Props) {
  const { name, person } = kinds[tab];
  const field = `${name}.person` as const;
  const { getValues, setValue } = useFormContext<BatchValues>();

  const { data: own } = useLoad(getOwnPerson, {});
  useEffect(() => {
    if (own && !getValues(field)) setValue(field, toField(own));
  }, [own, field, getValues, setValue]);

  return (
    <Card title="基本信息">
      <FormItem
        name={field}
        title={person}
        componentType="select"
        required
        showBorder
        onFieldPress={onPersonPress}
      />
      <FormItem name={`${name}.remark`} title="备注" componentType="input" />
    </Card>
  );
}
