/**
 * While another page covers it, nothing on a page has a size. Lists would take that for a change of all their
 * rows, which cost a fifteenth of the time in which a page opens.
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
