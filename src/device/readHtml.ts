import { Parser } from 'htmlparser2';

export type HtmlReader = {
  onopentag: (name: string, attributes: Record<string, string>) => void;
  ontext: (text: string) => void;
  onclosetag: (name: string) => void;
};

/** Tells of the elements and texts in their order. Whatever is opened is closed, however it is written. */
export function readHtml(html: string, reader: HtmlReader): void {
  new Parser(reader).end(html);
}
