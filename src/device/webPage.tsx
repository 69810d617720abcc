import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

type Props = {
  url: string;
  title: string;
  /** Told when the page is there. */
  onLoad: () => void;
  /** Told when it can't be loaded: what the phone shows then is an error of its own, in English. */
  onFail: () => void;
};

/** Another web app inside of this one. It fills its parent, and the two know nothing of each other. */
export function WebPage({ url, title, onLoad, onFail }: Props) {
  return (
    <WebView
      style={styles.page}
      source={{ uri: url }}
      accessibilityLabel={title}
      onLoad={onLoad}
      // Left to itself the library logs the address too, and with it what may be secret there.
      onError={onFail}
      onHttpError={onFail}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
