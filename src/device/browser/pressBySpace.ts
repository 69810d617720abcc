const roles = ['checkbox', 'radio', 'switch', 'tab', 'combobox'];

/** Enter presses all that can be pressed, the space bar only buttons. This lets it press the others. */
export function pressBySpace(event: KeyboardEvent): void {
  const { key, target, repeat } = event;
  if (key !== ' ' || !(target instanceof HTMLDivElement)) return;
  if (!roles.includes(target.getAttribute('role') ?? '')) return;
  // The key would scroll the page.
  event.preventDefault();
  if (!repeat) target.click();
}
