import type { ViewStyle } from 'react-native';

export const COVER_SIDE = 264;

// The header and its skeleton share these, so that nothing moves when one replaces the other.
export const searchField: ViewStyle = {
  height: 48,
  marginTop: 64,
  marginHorizontal: 18,
  borderRadius: 27,
};
export const cover: ViewStyle = {
  width: COVER_SIDE,
  height: COVER_SIDE,
  marginTop: 20,
  alignSelf: 'center',
};
export const textBlock: ViewStyle = {
  marginTop: 28,
  paddingHorizontal: 18,
  paddingBottom: 16,
  gap: 8,
};
