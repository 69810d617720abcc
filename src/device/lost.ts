/** Ways to ask for what a bad network has kept from the app, and how many pages each of them lets pass. */
const lost = new Map<() => void, number>();

/**
 * Asks once more as soon as that may help. Not everything that is lost exists: what was lost before lets
 * more and more pages pass.
 */
export function askLater(ask: () => void, lossesBefore = 0): void {
  lost.set(ask, 2 ** lossesBefore - 1);
}

/** Another page is in front, or the app is again. */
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

/** The network is back, or somebody refreshes. */
export function askForLost(): void {
  lost.forEach((_pages, ask) => lost.set(ask, 0));
  askForSomeLost();
}

/** Asks until it is there: after a while, then less and less often, and whenever that may help. */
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
