import { View } from 'react-native';

import { mainTheme } from '#/ui/theme';

type Props = { height?: number; backgroundColor?: string; marginHorizontal?: number };

export function StyledLine({
  height = 1,
  backgroundColor = mainTheme.colors.neutral_3,
  marginHorizontal = 0,
}: Props) {
  return <View style={{ width: '100%', height, backgroundColor, marginHorizontal }} />;
}
