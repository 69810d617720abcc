/**
 * A link without an address is none to a browser, which is left to open it. Before its part of the app gets
 * the key, which keeps it to itself.
 */
export function openByEnter(event: KeyboardEvent): void {
  const { key, target, repeat } = event;
  if (key !== 'Enter' || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role=link]:not([href])')) return;
  event.stopPropagation();
  if (!repeat) target.click();
}
