const waiting: (() => void)[] = [];

export function awaitBack(act: () => void): () => void {
  waiting.push(act);
  return () => {
    waiting.splice(waiting.lastIndexOf(act), 1);
  };
}

export const isBackAwaited = () => waiting.length > 0;

export const tellBack = () => waiting.at(-1)?.();
