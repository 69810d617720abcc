/** The tab key stops once at a strip of tabs. From there the arrows open one after the other. */
export function turnTabs(event: KeyboardEvent): void {
  const { key, target } = event;
  if (!(target instanceof HTMLElement) || target.getAttribute('role') !== 'tab') return;
  const tabs = [...(target.closest('[role=tablist]')?.querySelectorAll('[role=tab]') ?? [])];
  const place = tabs.indexOf(target);
  const keys = {
    ArrowLeft: place - 1,
    ArrowUp: place - 1,
    ArrowRight: place + 1,
    ArrowDown: place + 1,
    Home: 0,
    End: -1,
  };
  if (place === -1 || !Object.hasOwn(keys, key)) return;
  // The key would scroll the strip.
  event.preventDefault();
  const tab = tabs.at(keys[key as keyof typeof keys] % tabs.length) as HTMLElement;
  tab.focus();
  tab.click();
}
