import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { mainTheme } from '#/ui/theme';

import { getSafeAreaBottom, getSafeAreaTop } from './safeArea';

type Props = {
  backgroundColor?: string;
  hasPaddingBottom?: boolean;
  omitTopPadding?: boolean;
  children?: ReactNode;
};

export function SafeAreaContainerView({
  backgroundColor = mainTheme.colors.shade_1,
  hasPaddingBottom = false,
  omitTopPadding = false,
  children,
}: Props) {
  const insets = useSafeAreaInsets();
  const paddingTop = omitTopPadding ? 0 : getSafeAreaTop(insets.top);
  const paddingBottom = hasPaddingBottom ? getSafeAreaBottom(insets.bottom) : 0;
  return <View style={{ flex: 1, backgroundColor, paddingTop, paddingBottom }}>{children}</View>;
}
