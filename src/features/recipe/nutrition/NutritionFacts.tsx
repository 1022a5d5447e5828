import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Nutrition } from '#/core/recipes/records';
import { type TextKey, useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { getSafeAreaBottom, StyledLine } from '#/ui/layout';
import { useBottomSheetVisibility } from '#/ui/sheets/useBottomSheetVisibility';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { CaloriesRow } from './CaloriesRow';
import { MacroDials } from './MacroDials';
import { NutrientFigures, NutritionCard } from './NutritionCard';
import { NutritionListItem } from './NutritionListItem';
import { MACRONUTRIENTS } from './nutrientNames';
import { formatNutritionData, type NutrientAmount } from './nutrients';

const { colors } = mainTheme;

type Props = { nutrition: Nutrition; onClose?: () => void };

/** Everything that is known of one serving, over the whole screen. */
export function NutritionFacts({ nutrition, onClose }: Props) {
  const { t } = useTranslation();
  const { isVisible, setVisible } = useBottomSheetVisibility('NUTRITION_FACTS');

  function close() {
    triggerHaptic('medium');
    setVisible(false);
    onClose?.();
  }
  return (
    <ModalLayer
      isVisible={isVisible}
      isLikeScreen
      label={t('RecipePreviewScreen.NutritionFactsCard.title')}
      animationType="slide"
      onBack={close}
      style={styles.page}
    >
      <Facts nutrition={nutrition} onClose={close} />
    </ModalLayer>
  );
}

function Facts({ nutrition, onClose }: { nutrition: Nutrition; onClose: () => void }) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => offset.set(event.contentOffset.y));
  const line = useAnimatedStyle(() => ({
    borderBottomColor: interpolateColor(
      offset.get(),
      [0, 20],
      [colors.background, colors.neutral_3],
    ),
  }));
  const { nutrients } = formatNutritionData(nutrition);
  // The calories have a card of their own.
  const macronutrients = Object.entries(nutrients.Macronutrients).filter(
    ([key]) => key !== MACRONUTRIENTS.Calories,
  );
  const vitamins = Object.entries(nutrients.Vitamins_and_Minerals);
  const others = Object.entries(nutrients.Other_Nutrients);
  const translate = (key: string) => t(key as TextKey);

  const cards = (group: [string, NutrientAmount][], labelOf: (key: string) => string) => (
    <View style={styles.grid}>
      {group.map(([key, nutrient]) => (
        <NutritionCard key={key} width={(width - 48) / 2}>
          <NutrientFigures name={labelOf(key)} nutrient={nutrient} />
        </NutritionCard>
      ))}
    </View>
  );

  return (
    <>
      <Animated.View style={[styles.header, { paddingTop: insets.top + 12 }, line]}>
        <Title3 accessibilityRole="header" style={styles.title}>
          {t('RecipePreviewScreen.NutritionFactsCard.title')}
        </Title3>
        <HeaderRoundIconButton name="CloseGrey" iconSize={18} onPress={onClose} />
      </Animated.View>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.body, { paddingBottom: getSafeAreaBottom(insets.bottom) }]}
      >
        <NutritionCard>
          <CaloriesRow nutrition={nutrition} />
        </NutritionCard>
        <MacroDials nutrition={nutrition} inset={18} hasLines />
        <StyledLine />
        <Group title={t('RecipePreviewScreen.NutritionFactsCard.Macronutrients.title')}>
          {cards(macronutrients, translate)}
        </Group>
        <Group title={t('RecipePreviewScreen.NutritionFactsCard.Vitamins_and_Minerals.title')}>
          {vitamins.length > 0 && (
            <View style={styles.panel}>
              {vitamins.map(([key, nutrient]) => (
                <NutritionListItem key={key} name={translate(key)} nutrient={nutrient} />
              ))}
            </View>
          )}
        </Group>
        <Group title={t('RecipePreviewScreen.NutritionFactsCard.Other_Nutrients.title')}>
          {cards(others, (key) => key.replaceAll('_', ' '))}
        </Group>
      </Animated.ScrollView>
    </>
  );
}

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Title3 accessibilityRole="header">{title}</Title3>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.background },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 18,
    paddingBottom: 12,
    borderBottomWidth: 1,
  },
  title: { flex: 1 },
  body: { gap: 20, paddingTop: 12, paddingHorizontal: 18 },
  group: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  panel: { padding: 16, gap: 12, borderRadius: 16, borderWidth: 1, borderColor: colors.neutral_3 },
});
