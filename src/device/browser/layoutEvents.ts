/**
 * Nothing has a size while its page is covered by another. Each row of a list would be told so, and the list
 * would take it for a change: that cost a fifteenth of the time in which a page opens.
 */
export function ignoreCoveredPages(): void {
  const { ResizeObserver } = window;
  window.ResizeObserver = class extends ResizeObserver {
    constructor(tell: ResizeObserverCallback) {
      super((entries, observer) => {
        const shown = entries.filter(({ target }) => target.getClientRects().length > 0);
        if (shown.length > 0) tell(shown, observer);
      });
    }
  };
}
