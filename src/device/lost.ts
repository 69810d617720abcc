/** What a bad network has kept from the app, as ways to ask for it once more. */
const lost = new Set<() => void>();

/** Asks once more as soon as that may help. */
export function askLater(ask: () => void): void {
  lost.add(ask);
}

/** The network or a page is back, or somebody refreshes. */
export function askForLost(): void {
  const asks = [...lost];
  lost.clear();
  asks.forEach((ask) => ask());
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
