import type { postOcrRecognizeInvoice, RecognizedInvoice } from '@/services/aicenter/ocr';
import type {
  postFinancialReconciliationBatchConfirmReconciliation,
  postFinancialReconciliationBatchInvoiceDelete,
  postFinancialReconciliationRevocationException,
  StatementAnomalyReport,
  StatementInvoiceSaveRequest,
  StatementPageQuery,
} from '@/services/oms/financialReconciliation';
import type { PartnerProfile } from '@/services/oms/partnerProfile';
import type {
  postTenantGetObjectAuthorizationConfiguration,
  postTenantSaveObjectAuthorizationConfiguration,
} from '@/services/openapi/tenant';
import type { PagedQuery } from '@/services/types';

import { basicData } from '../data/basicData';
import { authorizations, partnerProfiles, type Profile } from '../data/partnerProfiles';
import { maker, type User } from '../data/people';
import { id, now } from '../data/sample';
import { declarations, statements } from '../data/statements';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Feature, type Sent } from '../platform';
import { found, moveOn } from '../records';

const reconciliation = '/api/oms/financial-reconciliation';
const profile = '/api/oms/partner-profile';
const tenant = '/api/openapi/tenant';

/** Statements, invoices and the profiles of customers. */
export const omsReconciliation: Feature = ({ data }) => {
  const ownStatements = (user: User) => (user.tenant.id === maker.id ? data(statements) : []);
  const statementOf = (user: User, statementId: string | undefined) =>
    found(ownStatements(user), statementId, '对账单');
  const ownProfiles = (user: User) => (user.tenant.id === maker.id ? data(partnerProfiles) : []);

  const nameOf = (basicDataId?: string | null) =>
    data(basicData).find((row) => row.id === basicDataId)?.basicDataName ?? null;
  const withNames = (one: Profile) => ({
    ...one,
    partnerClassification: nameOf(one.partnerClassificationId),
    partnerGrade: nameOf(one.partnerGradeId),
    settlementMethod: nameOf(one.settlementMethodId),
  });
  const checkCode = (user: User, { code }: { code: string }, ownId?: string) => {
    if (ownProfiles(user).some((one) => one.code === code && one.id !== ownId)) {
      refuse(400, '客户编码已存在');
    }
  };

  return {
    [`POST ${reconciliation}/query-paged-financial-reconciliation`]: ({
      user,
      body,
    }: Call<StatementPageQuery>) => {
      const page = pagedList(ownStatements(user), body as PagedQuery, {
        settlementObjectType: (row, name) => row.settleAccountFullName === name,
        financialReconciliationStatus: (row, status) =>
          row.financialReconciliationStatus === status,
        paymentStatus: (row, status) => row.paymentStatus === status,
        searchKey: (row, key) =>
          [row.code, row.settleAccountFullName].some((text) => text?.includes(String(key))),
      });
      return {
        financialReconciliationSubList: {
          ...page,
          items: page.items.map((row) => ({
            ...row,
            financialReconciliationSubs: null,
            financialReconciliationProductList: null,
            invoices: null,
          })),
        },
      };
    },
    [`GET ${reconciliation}/financial-reconciliation`]: ({ user, query }) =>
      statementOf(user, query.id),
    [`POST ${reconciliation}/batch-confirm-reconciliation`]: ({
      user,
      body,
    }: Call<Sent<typeof postFinancialReconciliationBatchConfirmReconciliation>>) => {
      const confirmed = body.ids.map((one) => statementOf(user, one));
      moveOn(confirmed, 'financialReconciliationStatus', [1], 2);
      for (const statement of confirmed) statement.paymentStatus = 1;
    },
    [`POST ${reconciliation}/<id>/undo-reconciliation`]: ({ user, params }) => {
      const statement = statementOf(user, params.id);
      if (statement.paymentStatus === 3) refuse(400, '对账单已付款，不能撤销');
      moveOn([statement], 'financialReconciliationStatus', [2], 1);
    },

    [`POST ${reconciliation}/report-an-anomaly`]: ({
      user,
      body,
    }: Call<StatementAnomalyReport>) => {
      // First of all, since this makes the declarations from the statements when it is called for the first time:
      // the changed one would get a second declaration.
      const all = data(declarations);
      moveOn([statementOf(user, body.orderId)], 'financialReconciliationStatus', [1], 3);
      const { orderModule: _module, ...declaration } = body;
      all.push({ ...declaration, id: id('declaration', body.orderId, all.length) });
    },
    'GET /api/oms/abnormal-reporting/abnormal-declaration': ({ user, query }) => {
      const statement = statementOf(user, query.orderId);
      return data(declarations).find(({ orderId }) => orderId === statement.id) ?? null;
    },
    [`POST ${reconciliation}/revocation-exception`]: ({
      user,
      body,
    }: Call<Sent<typeof postFinancialReconciliationRevocationException>>) => {
      const statement = statementOf(user, body.financialReconciliationId);
      const all = data(declarations);
      const declaration = found(all, body.operationId, '异常申报');
      moveOn([statement], 'financialReconciliationStatus', [3], 1);
      all.splice(all.indexOf(declaration), 1);
    },

    [`GET ${reconciliation}/invoice`]: ({ user, query }) =>
      found(statementOf(user, query.srcOrderIds).invoices ?? [], query.id, '发票'),
    [`POST ${reconciliation}/invoice-save`]: ({
      user,
      body,
    }: Call<StatementInvoiceSaveRequest>) => {
      const statement = statementOf(user, body.invoiceInfoRelations?.[0]?.srcOrderId);
      const invoices = (statement.invoices ??= []);
      if (invoices.some((one) => one.invoiceNumber === body.invoiceNumber && one.id !== body.id)) {
        refuse(400, '发票号码已存在');
      }
      if (body.id) return Object.assign(found(invoices, body.id, '发票'), body).id;
      const invoiceId = id('invoice', statement.id, body.invoiceNumber);
      invoices.push({ ...body, id: invoiceId, purchaserName: maker.name });
      return invoiceId;
    },
    [`POST ${reconciliation}/batch-invoice-delete`]: ({
      user,
      body,
    }: Call<Sent<typeof postFinancialReconciliationBatchInvoiceDelete>>) => {
      const statement = statementOf(user, body.id);
      const invoices = statement.invoices ?? [];
      for (const invoiceId of body.invoiceIds) found(invoices, invoiceId, '发票');
      statement.invoices = invoices.filter((one) => !body.invoiceIds.includes(one.id));
    },
    'POST /api/aicenter/ocr/recognize-invoice': ({
      body,
    }: Call<Sent<typeof postOcrRecognizeInvoice>>) =>
      decodeURIComponent(body.url).includes('模糊') ? null : recognized,

    [`POST ${profile}/query-partner-profile-list`]: ({ user }) => ownProfiles(user).map(withNames),
    [`POST ${profile}/page-query-partner-profile`]: ({ user, body }: Call<PagedQuery>) =>
      pagedList(ownProfiles(user).map(withNames), body),
    [`GET ${profile}`]: ({ user, query }) =>
      withNames(found(ownProfiles(user), query.id, '客户档案')),
    [`POST ${profile}`]: ({ user, body }: Call<Omit<PartnerProfile, 'id'>>) => {
      checkCode(user, body);
      const profileId = id('partner profile', body.code, ownProfiles(user).length);
      ownProfiles(user).unshift({ ...body, id: profileId, creationTime: now() });
      return profileId;
    },
    [`POST ${profile}/modify`]: ({ user, body }: Call<PartnerProfile>) => {
      const before = found(ownProfiles(user), body.id, '客户档案');
      checkCode(user, body, body.id);
      return Object.assign(before, body).id;
    },
    [`POST ${tenant}/get-object-authorization-configuration`]: ({
      user,
      body,
    }: Call<Sent<typeof postTenantGetObjectAuthorizationConfiguration>>) => {
      const { id: profileId } = found(ownProfiles(user), body.objectId, '客户档案');
      const held = data(authorizations).get(profileId);
      return held?.productKey === body.productKey ? held : null;
    },
    [`POST ${tenant}/save-object-authorization-configuration`]: ({
      user,
      body,
    }: Call<Sent<typeof postTenantSaveObjectAuthorizationConfiguration>>) => {
      const { id: profileId } = found(ownProfiles(user), body.objectId, '客户档案');
      if (!body.appInfoId || !body.secret) refuse(400, '请填写AppID和AppSecret');
      const held = data(authorizations).get(profileId);
      data(authorizations).set(profileId, {
        synergyId: held?.synergyId ?? id('authorization', profileId),
        appInfoId: body.appInfoId,
        secret: body.secret,
        productKey: body.productKey,
      });
    },
  };
};

/** What is read from any picture. */
const recognized: RecognizedInvoice = {
  invoiceCode: '033002400111',
  invoiceNumber: '24332000000123456789',
  invoiceDate: '2026年12月5日',
  purchaserTaxNumber: '91330109MA2H0000X1',
  purchaserBankAccountInfo: '杭州银行萧山支行 3301040160001234567',
  invoiceAmountPreTax: '¥1,092.48',
  invoiceTax: '142.02',
  totalAmount: '¥1,234.50',
  invoiceDetails: [
    {
      itemName: '*服装*女式衬衫',
      specification: 'M',
      unit: '件',
      quantity: '10',
      unitPrice: '79.25',
      amount: '792.48',
      taxRate: '13%',
      tax: '103.02',
    },
    {
      itemName: '*服装*针织衫',
      specification: 'L',
      unit: '件',
      quantity: 4,
      unitPrice: 75,
      amount: 300,
      taxRate: 13,
      tax: 39,
    },
  ],
};
