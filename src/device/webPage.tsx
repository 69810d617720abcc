import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

type Props = {
  url: string;
  title: string;
  /** Told when the page is there, and when it couldn't be loaded. */
  onLoadEnd: () => void;
};

/** Another web app inside of this one. It fills its parent, and the two know nothing of each other. */
export function WebPage({ url, title, onLoadEnd }: Props) {
  return (
    <WebView
      style={styles.page}
      source={{ uri: url }}
      accessibilityLabel={title}
      onLoadEnd={onLoadEnd}
      // Left to itself the library logs the address, and with it what may be secret there.
      onError={() => {}}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
