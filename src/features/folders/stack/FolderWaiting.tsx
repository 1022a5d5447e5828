/*
 * Puts a back button in a bar as high as the stack header and centres either the caller's children
 * or loading dots beneath it. It reads nothing of the folder, so it can stand in before there is
 * one.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { SafeAreaContainerView, STACK_NAVI_HEADER_HEIGHT } from '#/ui/layout';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { mainTheme } from '#/ui/theme';

/** A screen of the stack with nothing to show: loading dots, or its children, and the way back. */
export function FolderWaiting({ children }: { children?: ReactNode }) {
  const navigation = useNavigation();
  // `??` falls back to the dots only for null or undefined. A caller that wants an empty middle
  // has to pass an element, as Folder does with a bare View.
  return (
    <SafeAreaContainerView>
      <View style={styles.bar}>
        <HeaderRoundIconButton name="ChevronLeft" onPress={() => navigation.goBack()} />
      </View>
      <View style={styles.middle}>
        {children ?? <LoadingDots loading color={mainTheme.colors.neutral_6} />}
      </View>
    </SafeAreaContainerView>
  );
}

/**
 * The middle's bottom padding equals the bar's height, so its content is centred on the whole area
 * and not on what the bar leaves.
 */
const styles = StyleSheet.create({
  bar: {
    height: STACK_NAVI_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 18,
  },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: STACK_NAVI_HEADER_HEIGHT,
  },
});
