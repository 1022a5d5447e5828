import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { FeatureName } from '#/analytics/events';
import { SCREENS } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { TEXT_MAX_FONT_MULTIPLIER_CHROME, TEXT_MIN_SCALE_COMPACT } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { trackGroceryFeature } from '../tracking';
import { useProgress } from '../useProgress';

const { colors, typography } = mainTheme;

export const SHOPPING_CART_FAB_BOTTOM_OFFSET = 116;

type Props = { count: number; isFaded: boolean };

/** Counts what is still to be bought, and leads to those who deliver it. */
export function ShoppingCartButton({ count, isFaded }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const faded = useProgress(isFaded);
  const shownCount = count > 99 ? '99+' : count;
  const fading = useAnimatedStyle(() => ({ opacity: 1 - faded.get() }));

  function handleDeliverGroceriesPress() {
    trackGroceryFeature(FeatureName.GROCERY_LIST_DELIVER_GROCERIES);
    navigation.navigate(SCREENS.GROCERIES.DELIVER_GROCERIES);
  }

  return (
    <Animated.View style={[styles.place, fading]}>
      <ScaleButton
        accessibilityLabel={`${t('DeliverGroceries.title')}, ${shownCount}`}
        onPress={handleDeliverGroceriesPress}
        containerStyle={styles.button}
      >
        <Icon name="ShoppingCart" size={24} color={colors.shade_1} />
        <View style={styles.badge}>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={TEXT_MIN_SCALE_COMPACT}
            maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CHROME}
            style={styles.count}
          >
            {shownCount}
          </Text>
        </View>
      </ScaleButton>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', end: 18, bottom: SHOPPING_CART_FAB_BOTTOM_OFFSET },
  button: {
    width: 66,
    height: 66,
    borderRadius: 33,
    borderWidth: 4,
    borderColor: colors.background,
    backgroundColor: colors.shade_2,
  },
  badge: {
    position: 'absolute',
    top: -4,
    end: -4,
    height: 20,
    minWidth: 20,
    maxWidth: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: colors.primary_1,
  },
  count: { fontFamily: typography.title7.fontFamily, fontSize: 10, color: colors.shade_1 },
});
