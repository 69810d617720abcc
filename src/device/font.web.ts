import type * as phone from './font';
import { insist } from './lost';

/**
 * Uses the browser's own fonts: expo-font takes a font that failed to load for a loaded one, and never tries again.
 */
export const loadFont: typeof phone.loadFont = (name, file) =>
  insist(async () => {
    const font = new FontFace(name, `url(${JSON.stringify(file)})`);
    document.fonts.add(await font.load());
  });
