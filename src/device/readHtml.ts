import { Parser } from 'htmlparser2';

export type HtmlReader = {
  onopentag: (name: string, attributes: Record<string, string>) => void;
  ontext: (text: string) => void;
  onclosetag: (name: string) => void;
};

/**
 * Calls the reader for each element and text in their order. Each opened element is closed too, even if its end tag
 * is missing.
 */
export function readHtml(html: string, reader: HtmlReader): void {
  new Parser(reader).end(html);
}
