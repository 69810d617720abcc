import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Empty } from '@/components/Empty/Empty';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { CenterModal } from '@/components/Sheet/CenterModal';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { FixedHeightPopUp } from '@/components/Sheet/FixedHeightPopUp';
import { InputModal } from '@/components/Sheet/InputModal';
import { maxHeight, PopUp } from '@/components/Sheet/PopUp';
import { color, fontSize, radius, space } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';

type Open =
  'remark' | 'long' | 'fixed' | 'name' | 'nickname' | 'reason' | 'question' | 'delete' | null;

const names: Record<NonNullable<Open>, string> = {
  remark: '填写备注',
  long: '长内容',
  fixed: '固定高度',
  name: '修改姓名',
  nickname: '修改备注名',
  reason: '拒单原因',
  question: '退出登录',
  delete: '删除',
};

export default function Sheets() {
  const [open, setOpen] = useState<Open>(null);
  const [remark, setRemark] = useState('');
  const [calls, setCalls] = useState(0);
  const close = () => setOpen(null);

  /** Takes a moment, as the platform does, and is refused. */
  const refuse = async () => {
    setCalls((count) => count + 1);
    await new Promise((resolve) => setTimeout(resolve, 300));
    throw '单据已被他人修改';
  };

  return (
    <Layout leftExtra={<BackIcon />} centerExtra="弹层">
      <View style={styles.page}>
        {Object.entries(names).map(([key, name]) => (
          <ButtonWrapper
            key={key}
            type="default"
            btnStyle={styles.high}
            onPress={() => setOpen(key as Open)}
          >
            {name}
          </ButtonWrapper>
        ))}
        <Text style={styles.text}>提交 {calls} 次</Text>
      </View>

      <BottomSheetModal title="填写备注" visible={open === 'remark'} onClose={close}>
        <View style={styles.sheet}>
          <TextInput
            aria-label="备注"
            multiline
            placeholder="请输入"
            placeholderTextColor={color.secondary}
            value={remark}
            onChangeText={setRemark}
            style={styles.input}
          />
          <Text style={styles.text}>已输入 {remark.length} 字</Text>
          <ButtonWrapper type="default" onPress={() => Toast.warn('请输入备注')}>
            检查
          </ButtonWrapper>
          <ButtonWrapper type="default" onPress={() => router.push('/basics' as never)}>
            查看款式
          </ButtonWrapper>
          <SubmitButton submit={refuse} />
        </View>
      </BottomSheetModal>

      <PopUp title="操作记录" visible={open === 'long'} closeModal={close}>
        <ScrollView style={{ maxHeight: maxHeight - 56 }}>
          {Array.from({ length: 40 }, (_, index) => (
            <Text key={index} style={styles.line}>
              第 {index + 1} 道工序已完成
            </Text>
          ))}
        </ScrollView>
      </PopUp>
      <FixedHeightPopUp title="选择员工" visible={open === 'fixed'} closeModal={close}>
        <Empty />
      </FixedHeightPopUp>

      <CenterModal
        title="修改姓名"
        visible={open === 'name'}
        onClose={close}
        handleConfirm={() => {
          close();
          Toast.success('保存成功');
        }}
      >
        <View style={styles.dialog}>
          <TextInput aria-label="姓名" defaultValue="林晓" style={styles.field} />
        </View>
      </CenterModal>
      <InputModal
        title="修改备注名"
        value="华东面料"
        visible={open === 'nickname'}
        onClose={close}
        onOk={(text) => Toast.success(text)}
      />
      <InputModal
        isLong
        title="拒单原因"
        placeholder="请输入拒单原因"
        visible={open === 'reason'}
        onClose={close}
        onOk={refuse}
      />
      <ConfirmModal visible={open === 'question'} onClose={close} handleConfirm={close}>
        请确认是否需要退出
      </ConfirmModal>
      <ConfirmModal
        type="delete"
        visible={open === 'delete'}
        onClose={close}
        handleConfirm={close}
      />
    </Layout>
  );
}

/** Asks first, in a dialog of its own above the sheet in which it stands. */
function SubmitButton({ submit }: { submit: () => Promise<void> }) {
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <ButtonWrapper onPress={() => setAsking(true)}>提交</ButtonWrapper>
      <ConfirmModal visible={isAsking} onClose={setAsking} handleConfirm={submit}>
        确定提交备注吗？
      </ConfirmModal>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  high: { height: 40 },
  text: { fontSize: fontSize.small, color: color.secondary },
  sheet: { gap: space.m, paddingHorizontal: space.m, paddingBottom: space.m },
  dialog: { paddingHorizontal: space.m },
  input: {
    height: 96,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
    fontSize: fontSize.body,
    textAlignVertical: 'top',
  },
  field: {
    height: 40,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
    fontSize: fontSize.body,
  },
  line: {
    paddingHorizontal: space.m,
    fontSize: fontSize.body,
    lineHeight: 48,
    color: color.text,
  },
});
