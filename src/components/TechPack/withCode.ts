type Text = string | null | undefined;

/** "[code]name", or as much of it as there is. */
export function withCode(code: Text, name: Text): string {
  return `${code ? `[${code}]` : ''}${name ?? ''}`;
}
