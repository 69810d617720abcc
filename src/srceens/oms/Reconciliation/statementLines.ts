import type {
  FinancialReconciliationProduct,
  FinancialReconciliationSku,
  FinancialReconciliationSub,
  OtherExpense,
} from '@/services/oms/financialReconciliation';
import { asList } from '@/utils/asList';

/** The lines of an order or of a style. */
export type StatementGroup = {
  code: string;
  amount: number | null;
  skus: FinancialReconciliationSku[];
  expenses: OtherExpense[];
};

export const groupsByOrder = (orders: FinancialReconciliationSub[]): StatementGroup[] =>
  orders.map((order) => ({
    code: order.srcOrderCode,
    amount: order.billPayableAmount,
    skus: asList(order.financialReconciliationSkuList),
    expenses: asList(order.otherExpensesList),
  }));

export const groupsByStyle = (goods: FinancialReconciliationProduct[]): StatementGroup[] =>
  goods.map((product) => ({
    code: product.productCode,
    amount: product.payableMey,
    skus: asList(product.financialReconciliationSkus),
    expenses: asList(product.otherExpensesList),
  }));
