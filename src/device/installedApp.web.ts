import type * as phone from './installedApp';
import { phoneKind } from './phoneKind';

export const openInstalledApp: typeof phone.openInstalledApp = ({
  appAddress,
  storePages,
  tell,
}) => {
  const kind = phoneKind(navigator.userAgent);
  if (/micromessenger/i.test(navigator.userAgent) || 'wxuserAgent' in navigator) {
    tell('请您在浏览器中打开,即可下载');
    return true;
  }
  if (!kind) return true;

  const goToStore = () => {
    if (storePages[kind]) location.assign(storePages[kind]);
    else tell('暂无下载地址');
  };
  if (kind === 'ios') {
    location.assign(appAddress);
    setTimeout(goToStore, 250);
    // Clears away what the browser says about an address that nothing answers to.
    if (storePages.ios) setTimeout(() => location.reload(), 1000);
  } else {
    const frame = document.createElement('iframe');
    frame.style.display = 'none';
    frame.src = appAddress;
    document.body.append(frame);
    const start = Date.now();
    let isHere = false;
    setTimeout(() => {
      // In the background, behind the opened app, a page's timers run late.
      isHere = Date.now() - start < 1100;
    }, 1000);
    setTimeout(() => {
      frame.remove();
      if (isHere) goToStore();
    }, 2000);
  }
  return true;
};
