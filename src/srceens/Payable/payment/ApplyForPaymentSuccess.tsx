import { PaySuccess } from '@/components/SaveResult/PaySuccess';

export function ApplyForPaymentSuccess() {
  return (
    <PaySuccess
      message="申请付款成功"
      btnList={[{ name: '返回列表', path: '/reconciliationPayable' }]}
    />
  );
}
