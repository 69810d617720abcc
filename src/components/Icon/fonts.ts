/** The fonts that have to be loaded before the first icon is drawn. */
export const fonts = [
  { fontName: 'iconfont', fontPath: require('../../../assets/icon/iconfont.ttf') },
  { fontName: 'iconfont2', fontPath: require('../../../assets/webIcon/iconfont.ttf') },
] as const;
