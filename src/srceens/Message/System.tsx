import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Html } from '@/components/Html/Html';
import { space } from '@/components/theme';
import type { InstantMessage } from '@/services/messagecenter/instantMessage';

import { ExportComponent } from './ExportComponent';
import { cardStyles } from './RowsCard';

const exportOperations = [1, 2, 3, 4];

/** What the platform has to say, or how far an export is. */
export function System({ item }: { item: InstantMessage }) {
  const { width } = useWindowDimensions();
  if (exportOperations.includes(Number(item.extraData?.operationType))) {
    return <ExportComponent item={item} />;
  }
  return (
    <View style={[cardStyles.card, styles.card]}>
      <Text style={cardStyles.title}>{item.content.title}</Text>
      <Html keepsLines html={item.content.detail} mediaWidth={width - 56} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: space.s, padding: space.m } });
