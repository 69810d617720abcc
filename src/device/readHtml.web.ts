import type * as phone from './readHtml';

/** The browser reads it itself. A document made this way runs no script and loads nothing. */
export const readHtml: typeof phone.readHtml = (html, reader) => {
  const read = (node: Node) => {
    if (node instanceof Text) reader.ontext(node.data);
    if (!(node instanceof Element)) return;
    const name = node.localName;
    const attributes = Array.from(node.attributes, (attribute) => [
      attribute.name,
      attribute.value,
    ]);
    reader.onopentag(name, Object.fromEntries(attributes));
    node.childNodes.forEach(read);
    reader.onclosetag(name);
  };
  new DOMParser().parseFromString(html, 'text/html').body.childNodes.forEach(read);
};
