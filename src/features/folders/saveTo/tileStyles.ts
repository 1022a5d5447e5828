import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme';

export const tileStyles = StyleSheet.create({
  tile: { alignItems: 'flex-start' },
  square: { alignItems: 'center', justifyContent: 'center', marginBottom: 5 },
  // Over the picture, so that a thicker border doesn't move it.
  border: { ...StyleSheet.absoluteFill, borderWidth: 1, borderColor: colors.neutral_3 },
});
