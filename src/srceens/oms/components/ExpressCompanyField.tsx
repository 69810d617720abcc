import { router } from 'expo-router';
import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';

import { FormItem } from '@/components/Form/FormItem';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { readRecord } from './readRecord';

/** Who carries a parcel. The page for the choice answers by the route parameter of the same name. */
export function ExpressCompanyField() {
  const { setValue } = useFormContext();
  const { expressCompany } = useRouteTexts<'expressCompany'>();
  useEffect(() => {
    const chosen = readRecord(expressCompany, ['label']);
    if (!chosen) return;
    setValue('expressCompany', chosen.label);
    // Otherwise a reload of the page would fill it into a form in which everything else is empty again.
    router.setParams({ expressCompany: undefined });
  }, [expressCompany, setValue]);
  return (
    <FormItem
      name="expressCompany"
      title="物流公司"
      componentType="picker"
      iconName="youlayou"
      onFieldPress={() => router.push('/company')}
      showBorder
    />
  );
}
