/** The limits of what is drawn. No announcement is that long, and even an old phone draws it in a moment. */
const mostCharacters = 100_000;
const mostTags = /^([^<]*<){0,2000}[^<]*/;

/** Pictures whose data stand in the HTML itself aren't drawn, but would count towards its length. */
const pictureData = /\ssrc\s*=\s*("data:[^"]*"|'data:[^']*')/gi;

/** The HTML itself or, if nobody could wait for all of it, its start with "…" at the end. */
export function shorten(html: string): string {
  const text = html.length > mostCharacters ? html.replace(pictureData, '') : html;
  const [start] = mostTags.exec(text.slice(0, mostCharacters))!;
  if (start.length === text.length) return text;
  const lastTag = start.lastIndexOf('<');
  return `${lastTag > start.lastIndexOf('>') ? start.slice(0, lastTag) : start}…`;
}
