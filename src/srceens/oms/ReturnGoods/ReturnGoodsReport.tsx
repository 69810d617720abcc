import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { uploaded, type KeptFile } from '@/components/FilePicker/uploads';
import { Icon } from '@/components/Icon/Icon';
import { EditorPage } from '@/components/Layout/EditorPage';
import { PageLayer } from '@/components/Layout/PageLayer';
import { Toast } from '@/components/Toast/Toast';
import { color, panel, space, text } from '@/components/theme';
import {
  getProductReturn,
  postProductReturnSaveReturnReportException,
  type ProductReturnProduct,
} from '@/services/oms/productReturn';
import { asList } from '@/utils/asList';
import { goBack } from '@/utils/goBack';
import { useLoad } from '@/utils/useLoad';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

import { OrderCardGoods } from '../components/OrderCardGoods';
import { ReturnExceptionForm, type ExceptionFields } from './ReturnExceptionForm';
import { stateAfter } from './settling';

/** Reports what is wrong with returned goods, product by product, and sends all of it together. */
export function ReturnGoodsReport({ id }: { id: string }) {
  const load = useLoad(getProductReturn, id ? { productReturnId: id } : null);
  const products = asList(load.data?.productInfos);
  const [reports, setReports] = useState<{ [productId: string]: ExceptionFields }>({});
  const [edited, setEdited] = useState<ProductReturnProduct | null>(null);
  // Keeps what was entered last: several products often have the same fault.
  const form = useForm<ExceptionFields>({ defaultValues: { files: [] } });

  const open = (product: ProductReturnProduct) => {
    const own = reports[product.id];
    if (own) form.reset(own);
    setEdited(product);
  };
  const save = useFinalSubmit(async () => {
    const reported = products.filter((product) => reports[product.id]);
    if (reported.length === 0) return Toast.warn('请填写异常内容');
    const exceptions = await Promise.all(
      reported.map(async (product) => {
        const { files, quantity, exceptionType, ...rest } = reports[product.id];
        return {
          ...rest,
          productInfoId: product.id,
          quantity: Number(quantity),
          exceptionType: Number(exceptionType),
          filePaths: (await uploaded<KeptFile>(files)).map(({ url }) => url ?? ''),
        };
      }),
    );
    await postProductReturnSaveReturnReportException({
      productReturnId: id,
      exceptions,
    });
    // For the page below, which shows the same return.
    load.correct((record) => ({ ...record, status: stateAfter.report }));
    Toast.success('操作成功');
    return goBack;
  });

  return (
    <EditorPage title="汇报异常" onSave={save}>
      <View style={styles.card}>
        <Loaded load={load}>
          {() =>
            products.length === 0 ? (
              <Empty />
            ) : (
              products.map((product, index) => (
                <View key={product.id} style={[styles.row, index > 0 && styles.further]}>
                  <OrderCardGoods
                    size={48}
                    data={{
                      productImgUrl: product.productImgurl,
                      title: product.productName,
                      productCode: product.productCode,
                    }}
                    extra={<FillIn isDone={product.id in reports} onPress={() => open(product)} />}
                  />
                </View>
              ))
            )
          }
        </Loaded>
      </View>
      <PageLayer label="汇报异常" visible={edited !== null} onClose={() => setEdited(null)}>
        {(close) =>
          edited && (
            <FormProvider {...form}>
              <ReturnExceptionForm
                product={edited}
                onClose={close}
                onSave={(report) => {
                  setReports({ ...reports, [edited.id]: report });
                  // Both buttons are called the same, and only the page's sends anything.
                  Toast('已填写，请再保存本页');
                  close();
                }}
              />
            </FormProvider>
          )
        }
      </PageLayer>
    </EditorPage>
  );
}

function FillIn({ isDone, onPress }: { isDone: boolean; onPress: () => void }) {
  return (
    <SmallPressable role="button" hitSlop={space.m} onPress={onPress} style={styles.fillIn}>
      <Text style={isDone ? text.body : text.muted}>{isDone ? '已填写' : '去填写'}</Text>
      <Icon name="youlayou" size={14} color={color.secondary} />
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, margin: space.m, paddingHorizontal: space.m },
  row: { paddingVertical: space.m },
  further: { borderTopWidth: 1, borderTopColor: color.background },
  fillIn: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
});
