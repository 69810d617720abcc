/** More than an announcement has, and drawn in a moment even by an old phone. */
const mostCharacters = 100_000;
const mostTags = /^([^<]*<){0,2000}[^<]*/;

/** Pictures written out in the text aren't drawn, and would take the place of what follows them. */
const pictureData = /\ssrc\s*=\s*("data:[^"]*"|'data:[^']*')/gi;

/** The HTML itself or, if nobody could wait for all of it, its start with "…" at the end. */
export function shorten(html: string): string {
  const text = html.length > mostCharacters ? html.replace(pictureData, '') : html;
  const [start] = mostTags.exec(text.slice(0, mostCharacters))!;
  if (start.length === text.length) return text;
  const lastTag = start.lastIndexOf('<');
  return `${lastTag > start.lastIndexOf('>') ? start.slice(0, lastTag) : start}…`;
}
