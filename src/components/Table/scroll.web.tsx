import { Dimensions, ScrollView, View, type ViewStyle } from 'react-native';

import type * as phone from './scroll';

/** A browser scrolls both ways in one box, and holds cells at its edges without our help. */
export const TableScroll: typeof phone.TableScroll = ({ width, header, children }) => (
  <ScrollView
    // By keys, Safari scrolls only what is a tab stop. A table is some 48 points narrower than the window.
    tabIndex={width > Dimensions.get('window').width - 48 ? 0 : undefined}
    showsHorizontalScrollIndicator={false}
    stickyHeaderIndices={[0]}
    style={bothWays}
    contentContainerStyle={{ minWidth: width }}
  >
    {header}
    {children}
  </ScrollView>
);

export const Pinned: typeof phone.Pinned = ({ edge, style, ...view }) => (
  <View {...view} style={[style, atEdge[edge]]} />
);

// Styles that only browsers know.
const bothWays = { overflowX: 'auto' } as ViewStyle;
// One point beyond the edge: where that lies between two pixels, what scrolls by would show through.
const atEdge = {
  left: { position: 'sticky', left: -1, zIndex: 1 } as unknown as ViewStyle,
  right: { position: 'sticky', right: -1, zIndex: 1 } as unknown as ViewStyle,
};
