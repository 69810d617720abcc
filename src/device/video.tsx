import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

/** Plays the video at once and fills its parent. */
export function VideoPlayer({ src }: { src: string }) {
  const address = src.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;');
  return (
    <WebView
      style={styles.player}
      source={{ html: `${page}<video controls autoplay playsinline src="${address}"></video>` }}
      // The video plays without scripts, so no script at all may run here.
      javaScriptEnabled={false}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      scrollEnabled={false}
    />
  );
}

const page =
  '<!doctype html><meta name="viewport" content="width=device-width"><style>body{margin:0;background:#000}video{width:100vw;height:100vh}</style>';

const styles = StyleSheet.create({ player: { flex: 1, backgroundColor: '#000000' } });
