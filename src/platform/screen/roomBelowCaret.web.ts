import type { ViewStyle } from 'react-native';

import type * as phone from './roomBelowCaret';

export const roomBelowCaret: typeof phone.roomBelowCaret = (height) =>
  ({ scrollPaddingBottom: height }) as ViewStyle;
