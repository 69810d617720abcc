import { escapeRegExp } from 'es-toolkit/string/escapeRegExp';
import { escape } from 'es-toolkit/string/escape';
import { unescape } from 'es-toolkit/string/unescape';

import { transformMessageTitle } from './text';

type Person = { id: string; name: string };
type StoredFile = { url: string; filename: string; type: string };

/** A typed text as HTML, in which every "@" with the name of a mentioned person is marked. */
export function textBody(text: string, mentioned: Person[]): string {
  const body = escape(text).trim();
  const ids = new Map(mentioned.map(({ id, name }) => [escape(`@${name}`), id]));
  if (ids.size === 0) return body;
  // "@Lily" isn't a mention of Li.
  const longestFirst = [...ids.keys()].sort((a, b) => b.length - a.length);
  const names = new RegExp(longestFirst.map(escapeRegExp).join('|'), 'g');
  return body.replace(
    names,
    (name) => `<span class="mention" data-id="${escape(ids.get(name) ?? '')}">${name}</span>`,
  );
}

/** Uploaded files as a message of their own. */
export function attachmentBody(files: StoredFile[]): string {
  return `<p>${files.map(attachment).join('')}</p>`;
}

function attachment({ url, filename, type }: StoredFile): string {
  const address = escape(url);
  const name = escape(filename);
  if (type === 'image') return `<img src="${address}" alt="${name}" />`;
  if (type === 'video') return `<video src="${address}" controls="controls" />`;
  return `<a href="${address}" target="_blank">${name}</a>`;
}

/** In characters of HTML. One line shows far fewer, but much markup may stand before its text. */
const longestPreview = 3000;

/** What a list shows of a message: one line of plain text. */
export function previewText(body: unknown): string {
  return unescape(transformMessageTitle(firstPart(body)).replaceAll('&nbsp;', ' '));
}

/** The beginning of a message, which may have megabytes. A tag that was cut through is closed. */
function firstPart(body: unknown): unknown {
  if (typeof body !== 'string' || body.length <= longestPreview) return body;
  const part = body.slice(0, longestPreview);
  return part.lastIndexOf('<') > part.lastIndexOf('>') ? `${part}>` : part;
}
