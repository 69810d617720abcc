import type * as phone from './font';
import { insist } from './lost';

/** The browser's own way: the library takes a font that was lost for one that is there. */
export const loadFont: typeof phone.loadFont = (name, file) =>
  insist(async () => {
    const font = new FontFace(name, `url(${JSON.stringify(file)})`);
    document.fonts.add(await font.load());
  });
