import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useTranslation } from '#/i18n';
import { outOfReach } from '#/platform/screen/outOfReach';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { rHeight } from '#/ui/layout';
import { StyledText } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  isRecipePage: boolean;
  saveRecipe: () => void;
  isLoadingRecipe: boolean;
  isValidating?: boolean;
};

/** Saves the page once it is known to hold a recipe. */
export function SaveButton({
  isRecipePage,
  saveRecipe,
  isLoadingRecipe,
  isValidating = false,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.area}>
      <Layer isShown={!isRecipePage && !isValidating}>
        <View style={styles.label}>
          <StyledText.Title_4>{t('BrowserViewer.notRecipe')}</StyledText.Title_4>
        </View>
      </Layer>
      <Layer isShown={!isRecipePage && isValidating}>
        <LinearGradientActionButton type="full" text={t('BrowserViewer.validating')} isLoading />
      </Layer>
      <Layer isShown={isRecipePage && !isValidating}>
        <LinearGradientActionButton
          type="full"
          text={t('BrowserViewer.recipe')}
          isLoading={isLoadingRecipe}
          onPress={saveRecipe}
        />
      </Layer>
    </View>
  );
}

const FADE = { duration: 300 };

function Layer({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const fading = useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : 0, FADE) }));
  return (
    <Animated.View
      {...outOfReach(!isShown)}
      pointerEvents={isShown ? 'auto' : 'none'}
      // The one that shows makes the area as high as its text needs.
      style={[!isShown && StyleSheet.absoluteFill, fading]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: Math.max(56, rHeight(56)), marginHorizontal: 18 },
  label: {
    minHeight: 56,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: mainTheme.colors.neutral_3,
  },
});
