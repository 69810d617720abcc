import type * as phone from './font';

/** Every start waits for fonts: the browser's own way to load them is quicker than Expo's. */
export const loadFont: typeof phone.loadFont = async (name, file) => {
  // Here the file is its address.
  document.fonts.add(await new FontFace(name, `url("${file}")`).load());
};
