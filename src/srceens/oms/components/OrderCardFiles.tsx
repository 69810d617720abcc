import { Text, View } from 'react-native';

import { PictureGrid } from '@/components/Image/PictureGrid';
import { space, text } from '@/components/theme';

type Props = { data?: readonly string[] | null; title?: string };

/** Pictures under a small title: `<OrderCardFiles data={report.filePaths} />`. Nothing without any. */
export function OrderCardFiles({ data, title = '图片:' }: Props) {
  if (!data?.length) return null;
  return (
    <View style={{ gap: space.xs }}>
      <Text style={text.note}>{title}</Text>
      <PictureGrid data={data} />
    </View>
  );
}
