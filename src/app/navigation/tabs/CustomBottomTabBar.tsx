import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { SpecialButtons } from '#/analytics/events';
import { buttonPressed } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { SCREENS, TAB_BAR_HEIGHT } from '#/app/routes';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { outOfReach } from '#/platform/screen/outOfReach';
import { TAVO_PLATE_SIZE } from '#/ui/plates/TavoPlateIcon';
import { colors, mainTheme } from '#/ui/theme';

import { TabButton } from './TabButton';
import { TavoPlateButton } from './TavoPlateButton';
import { useIsTabBarHidden } from './useIsTabBarHidden';

const HIDE = { duration: 300 };
const HIDDEN_OFFSET = 80;

/** Floats over the tabs: one button for each, and the plate that adds something. */
export function CustomBottomTabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isHidden = useIsTabBarHidden();
  const isGroceryList = state.routes[state.index]?.name === SCREENS.MAIN_TABS.GROCERY_LIST;

  const pressPlate = () => {
    if (isGroceryList) {
      eventBus.publishEventGroceryListPlateButtonPressed();
      return;
    }
    buttonPressed(SpecialButtons.TAVO_PLATE_ICON, { screen: 'MainTabs' });
    dispatch(setActiveSheet({ sheet: 'ACTIONS' }));
  };

  const hiding = useAnimatedStyle(() => ({
    opacity: withTiming(isHidden ? 0 : 1, HIDE),
    transform: [{ translateY: withTiming(isHidden ? HIDDEN_OFFSET : 0, HIDE) }],
  }));

  return (
    <Animated.View
      {...outOfReach(isHidden)}
      role="navigation"
      // In an animated style a browser would take "none" and never give it back.
      pointerEvents={isHidden ? 'none' : 'box-none'}
      style={[styles.bar, { paddingBottom: insets.bottom + 16 }, hiding]}
    >
      <LinearGradient
        colors={[colors.shade_1_transparent, colors.shade_1]}
        style={[StyleSheet.absoluteFill, styles.away]}
      />
      <View accessibilityRole="tablist" style={styles.pill}>
        {state.routes.map((route, index) => (
          <TabButton
            key={route.key}
            route={route}
            options={descriptors[route.key]?.options ?? {}}
            focused={index === state.index}
            navigation={navigation}
          />
        ))}
      </View>
      <View style={styles.plate}>
        <TavoPlateButton
          accessibilityLabel={t('AddRecipeToGroceryList.AddButton')}
          onPress={pressPlate}
        />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    insetInline: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 16,
    paddingHorizontal: 16,
  },
  away: { pointerEvents: 'none' },
  pill: {
    flex: 1,
    flexDirection: 'row',
    height: TAB_BAR_HEIGHT,
    borderRadius: TAB_BAR_HEIGHT / 2,
    backgroundColor: mainTheme.colors.shade_1,
    ...mainTheme.shadows.container,
  },
  plate: { width: TAVO_PLATE_SIZE, height: TAVO_PLATE_SIZE },
});
