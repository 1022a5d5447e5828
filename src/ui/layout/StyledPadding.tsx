import { View } from 'react-native';

import { spacerSize } from './scaling';

/** A fixed space in a row or a column, in points of the design phone. */
export function StyledPadding(size: { width?: number; height?: number }) {
  return <View style={spacerSize(size)} />;
}
