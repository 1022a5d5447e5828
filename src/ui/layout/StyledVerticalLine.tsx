import { View } from 'react-native';

import { mainTheme } from '#/ui/theme';

type Props = { height?: number; backgroundColor?: string; marginHorizontal?: number };

export function StyledVerticalLine({
  height,
  backgroundColor = mainTheme.colors.neutral_3,
  marginHorizontal = 0,
}: Props) {
  return <View style={{ width: 1, height: height ?? '100%', backgroundColor, marginHorizontal }} />;
}
