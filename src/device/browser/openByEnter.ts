/**
 * Lets Enter open the app's links. React Native's web version leaves that to the browser, which opens only
 * links with an address. Must be called before the link itself gets the key, which lets nobody else have it.
 */
export function openByEnter(event: KeyboardEvent): void {
  const { key, target, repeat } = event;
  if (key !== 'Enter' || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role=link]:not([href])')) return;
  event.stopPropagation();
  if (!repeat) target.click();
}
