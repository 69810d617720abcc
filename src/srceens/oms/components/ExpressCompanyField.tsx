import { router } from 'expo-router';

import { FormItem } from '@/components/Form/FormItem';

/** Who carries a parcel. The page for the choice answers by the route parameter of the same name. */
export const ExpressCompanyField = () => (
  <FormItem
    name="expressCompany"
    title="物流公司"
    componentType="picker"
    iconName="youlayou"
    onFieldPress={() => router.push('/company')}
    showBorder
  />
);
