/** How to ask again for what a bad network has kept from the app, and how many pages are to open before. */
const lost = new Map<() => void, number>();

/**
 * Asks again when the next page opens. What has been lost before may not exist at all: it lets 1, 3, 7 … pages
 * pass first.
 */
export function askLater(ask: () => void, lossesBefore = 0): void {
  lost.set(ask, 2 ** lossesBefore - 1);
}

/** To be called when another page, or the app itself, comes to the front. */
export function askForSomeLost(): void {
  for (const [ask, pages] of [...lost]) {
    if (pages > 0) {
      lost.set(ask, pages - 1);
    } else {
      lost.delete(ask);
      ask();
    }
  }
}

/** To be called when the network is back or somebody refreshes: asks for everything at once. */
export function askForLost(): void {
  lost.forEach((_pages, ask) => lost.set(ask, 0));
  askForSomeLost();
}

/** Asks until there is an answer: after 1, 2, 4 … seconds, or earlier when a page opens. */
export async function insist<Answer>(ask: () => Promise<Answer>, delay = 1000): Promise<Answer> {
  try {
    return await ask();
  } catch {
    await new Promise<void>((resolve) => {
      askLater(resolve);
      setTimeout(resolve, delay);
    });
    return insist(ask, delay * 2);
  }
}
