import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { SendingStatus } from '#/core/async/useSending';
import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { rWidth } from '#/ui/layout';
import { DynamicAsyncButton } from '#/ui/loading/DynamicAsyncButton';
import { SquareImage } from '#/ui/media/SquareImage';
import { useKeyboardVisible } from '#/ui/sheets/useKeyboardVisible';
import { mainTheme } from '#/ui/theme';

type Props = {
  selectedRecipes: readonly Recipe[];
  buttonStatus: SendingStatus;
  onNext: () => void;
};

export function RecipeSearchListFooter({ selectedRecipes, buttonStatus, onNext }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = useKeyboardVisible() ? 16 : bottom || 30;
  const isDisabled = selectedRecipes.length === 0 && buttonStatus === 'idle';
  return (
    <View style={[styles.footer, { paddingBottom }]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {selectedRecipes.map(({ uid, media }) => (
          <Animated.View key={uid} entering={FadeInDown} layout={LinearTransition.duration(1000)}>
            <SquareImage media={media?.[0]} size={rWidth(56)} />
          </Animated.View>
        ))}
      </ScrollView>
      <DynamicAsyncButton
        type="large"
        text={t('AddRecipeToGroceryList.AddButton')}
        status={isDisabled ? 'disabled' : buttonStatus}
        onPress={onNext}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: 16,
    paddingHorizontal: 18,
    borderTopWidth: 1,
    borderColor: mainTheme.colors.neutral_3,
  },
  row: { gap: 8 },
});
