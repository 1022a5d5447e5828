import type { ViewStyle } from 'react-native';

import type * as phone from './snapping';

export const snapping: typeof phone.snapping = () => ({
  window: { scrollSnapType: 'y mandatory' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
});
