import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Attachment } from '@/components/Attachment/Attachment';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Card } from '@/components/Card/Card';
import { PickerType } from '@/components/FilePicker/FilePicker';
import { FallImg } from '@/components/Image/FallImg';
import { PreviewBaseImage } from '@/components/Image/PreviewBaseImage';
import { Swiper } from '@/components/Image/Swiper';
import { ImagePicker } from '@/components/ImagePicker/ImagePicker';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import {
  defaultCuttingRequirements,
  defaultSubsequentProcess,
} from '@/components/RichText/defaultTexts';
import { DetailModal, type DetailModalHandle } from '@/components/RichText/DetailModal';
import { RenderLeaf } from '@/components/RichText/RenderLeaf';
import type { RichTextParagraph } from '@/components/RichText/types';
import { ScanModal, type ScanModalHandle } from '@/components/ScanModal/ScanModal';
import { color, fontSize, radius, space } from '@/components/theme';

const photos = ['coat-12', 'sweater-5', 'dress-31'].map((name) => ({
  url: `/pictures/${name}.svg`,
}));

const files = [
  { uri: '/pictures/coat-12.svg', name: '双面呢大衣正面.svg' },
  { uri: '', url: '/pictures/coat-13.svg', name: '双面呢大衣2026秋冬系列第二次改版背面.svg' },
  { uri: '/files/size.PDF', name: '尺寸表.PDF' },
  { uri: '/files/material.xlsx', fileName: '用料明细.xlsx' },
];

const picked = [
  { id: '1', uri: '/pictures/shirt-3.svg', url: '/pictures/shirt-3.svg', filename: '领口.svg' },
  { id: '2', uri: '', url: '/files/report.PDF', filename: '质检报告.PDF' },
  { id: '3', uri: '', url: '/files/sizes.xlsx', filename: '尺寸表.xlsx' },
];

const advice: RichTextParagraph = {
  type: 'paragraph',
  children: [
    { text: '领口处 ' },
    { text: '线迹不齐', bold: true, markRed: true },
    { text: '，请在大货前返修，并按封样重新核对领深与肩斜；返修后 ' },
    { text: '再次送检', underline: true, italic: true },
    { text: '，' },
    { text: '合格后出货', amplification: true },
    { text: '。' },
  ],
};

const instructions = [
  { label: '裁剪要求', desc: defaultCuttingRequirements },
  { label: '后道工序', desc: defaultSubsequentProcess },
];

export default function Pictures() {
  const scanner = useRef<ScanModalHandle>(null);
  const sheet = useRef<DetailModalHandle>(null);
  const [instruction, setInstruction] = useState(instructions[0]);
  const [codes, setCodes] = useState<string[]>([]);
  const [count, setCount] = useState(0);
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="图片与文件">
      <Swiper data={photos} height={300} loop blurType="image" enableModalView maskClosable />
      <View style={styles.page}>
        <Card title="款式图">
          <View style={styles.row}>
            {photos.map(({ url }) => (
              <PreviewBaseImage key={url} url={url} style={styles.photo} />
            ))}
            <View style={styles.photo}>
              <FallImg />
            </View>
          </View>
        </Card>
        <Attachment fileList={files} />
        <Attachment fileList={[]} />
        <Card title={`上传图片 (${count})`}>
          <View style={styles.body}>
            <ImagePicker onChange={(list) => setCount(list.length)} />
          </View>
        </Card>
        <Card title="上传文件">
          <View style={styles.body}>
            <ImagePicker
              mode="list"
              imgList={picked}
              type={[PickerType.ALBUM, PickerType.FILE]}
              uploadType="multiple"
            />
          </View>
        </Card>
        <Card title="整改建议">
          <View style={styles.body}>
            <RenderLeaf {...advice} />
            {instructions.map((item) => (
              <ButtonWrapper
                key={item.label}
                type="default"
                onPress={() => {
                  setInstruction(item);
                  sheet.current?.open();
                }}
              >
                {item.label}
              </ButtonWrapper>
            ))}
          </View>
        </Card>
        <Card title="扫码">
          <View style={styles.body}>
            <Text style={styles.code}>
              {codes[0] ? `${codes[0]} (${codes.length})` : '尚未扫码'}
            </Text>
            <ButtonWrapper onPress={() => scanner.current?.open()}>扫一扫</ButtonWrapper>
          </View>
        </Card>
      </View>
      <DetailModal ref={sheet} {...instruction} />
      <ScanModal ref={scanner} onSuccessBack={(code) => setCodes((others) => [code, ...others])} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.m, paddingBottom: space.xl },
  row: { flexDirection: 'row', gap: space.s, paddingBottom: space.m },
  photo: {
    overflow: 'hidden',
    width: 72,
    height: 72,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: radius.m,
  },
  body: { gap: space.m, paddingBottom: space.m },
  code: { fontSize: fontSize.body, color: color.text },
});
