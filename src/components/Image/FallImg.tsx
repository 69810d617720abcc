import { StyleSheet } from 'react-native';

import { PictureView } from '@/device/picture';

import type { Picture } from './source';

type Props = {
  url?: string | null;
  /** Wins over `url`. */
  source?: Picture;
};

/** Fills its box with a picture that is shown whole. */
export function FallImg({ url, source = url || require('../../../assets/base.png') }: Props) {
  return <PictureView source={source} contentFit="contain" style={styles.fill} />;
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
