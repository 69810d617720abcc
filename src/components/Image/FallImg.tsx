import { Image, StyleSheet, type ImageProps } from 'react-native';

type Props = Omit<ImageProps, 'source' | 'style'> & {
  url?: string | null;
  source?: ImageProps['source'];
};

/** Fills its box with a picture that is shown whole. */
export function FallImg({ url, ...image }: Props) {
  return (
    <Image
      source={url ? { uri: url } : require('../../../assets/base.png')}
      {...image}
      resizeMode="contain"
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
