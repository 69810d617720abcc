import type * as phone from './webPage';

/** A browser calls `onLoad` even for a page that can't be loaded, so `onFail` is never called. */
export const WebPage: typeof phone.WebPage = ({ url, title, onLoad }) => (
  <iframe
    src={url}
    title={title}
    onLoad={onLoad}
    // The page can't lead the whole tab elsewhere.
    sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-downloads"
    referrerPolicy="no-referrer"
    style={{ flex: 1, width: '100%', border: 0 }}
  />
);
