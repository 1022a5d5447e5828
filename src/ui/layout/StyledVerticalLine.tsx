import { View, type ViewStyle } from 'react-native';

import { mainTheme } from '#/ui/theme';

type Props = {
  /** As high as its row unless given. */
  height?: number;
  backgroundColor?: string;
  marginHorizontal?: number;
};

export function StyledVerticalLine({
  height,
  backgroundColor = mainTheme.colors.neutral_3,
  marginHorizontal = 0,
}: Props) {
  // A share of a height that follows the content is nothing.
  const length: ViewStyle = height === undefined ? { alignSelf: 'stretch' } : { height };
  return <View style={[{ width: 1, backgroundColor, marginHorizontal }, length]} />;
}
