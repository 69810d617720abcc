import { PortalRef } from '@/components/Portal/portal';

import { ToastView, type ToastOptions, type ToastType } from './ToastView';

type Request = string | ToastOptions;

export type ToastHandle = {
  config: (update: ToastOptions | ((current: ToastOptions) => ToastOptions)) => void;
  /** Removes this toast at once, and no other. */
  clear: () => void;
};

let count = 0;
let open: ToastHandle | null = null;
let openType: ToastType | undefined;

/** Shows one short message above everything else. The one before it goes at once. */
function show(request?: Request): ToastHandle {
  open?.clear();
  count += 1;
  const key = `toast_${count}`;
  let options = toOptions(request);

  const view = () => (
    <ToastView
      {...options}
      onClose={() => {
        handle.clear();
        options.onClose?.();
      }}
    />
  );
  const handle: ToastHandle = {
    config: (update) => {
      if (open !== handle) return;
      options = { ...options, ...(typeof update === 'function' ? update(options) : update) };
      openType = options.type;
      PortalRef.current?.updatePortal(key, view());
    },
    clear: () => {
      if (open !== handle) return;
      open = null;
      PortalRef.current?.removePortal(key);
    },
  };
  PortalRef.current?.addPortal(key, view());
  open = handle;
  openType = options.type;
  return handle;
}

function toOptions(request?: Request): ToastOptions {
  return typeof request === 'string' ? { message: request } : { ...request };
}

function ofType(type: ToastType) {
  return (request?: Request) => show({ ...toOptions(request), type });
}

export const Toast = Object.assign(show, {
  info: ofType('info'),
  /** To end a load, clear the handle that this returns: it leaves a message that came since. */
  loading: ofType('loading'),
  success: ofType('success'),
  fail: ofType('fail'),
  warn: ofType('warn'),
  /** Ends the load that is shown. A message stays: nobody may have read it yet. */
  clear: () => {
    if (openType === 'loading') open?.clear();
  },
});
