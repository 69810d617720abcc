import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/Avatar/Avatar';
import { color, text } from '@/components/theme';

type Props = { url?: string | null; name?: string | null; size: number };

/** A round picture; without one, the first two characters of the name. */
export function PersonAvatar({ url, name, size }: Props) {
  if (url) return <Avatar url={url} size={size} />;
  return (
    <View style={[styles.letters, { width: size, height: size, borderRadius: size / 2 }]}>
      <Text allowFontScaling={false} style={text.link}>
        {[...(name ?? '')].slice(0, 2).join('')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  letters: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.white },
});
