import { StyleSheet } from 'react-native';

import { PreviewBaseImage } from '@/components/Image/PreviewBaseImage';

/** Fills the box of a card. A tap shows the picture on the whole screen. */
export const BoxPicture = ({ url }: { url: string | null | undefined }) => (
  <PreviewBaseImage url={url} contentFit="cover" style={styles.picture} />
);

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 1 } });
