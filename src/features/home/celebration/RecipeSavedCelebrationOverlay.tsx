import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import type { MediaItem } from '#/core/recipes/records';
import type { KitchenListItem } from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { Display2, Title1 } from '#/ui/text';
import { CelebrationLayer } from './CelebrationLayer';
import { RecipeCard } from './RecipeCard';
import { useEntrance } from './useEntrance';
import { useShareSavedRecipe } from './useShareSavedRecipe';
import { useTimeline } from './useTimeline';

/** The fireworks, and the panel with the buttons. */
const MOMENTS_MS = [580, 2040];

type Props = {
  isVisible: boolean;
  recipe: KitchenListItem;
  creatorAvatarMedia?: MediaItem | null;
  creatorDisplayName: string;
  onClose: () => void;
  titleText: string;
  subtitleText: string;
  isLoopFireworks?: boolean;
};

/** Cheers a person's first recipe, and offers to share it. */
export function RecipeSavedCelebrationOverlay({
  isVisible,
  recipe,
  creatorAvatarMedia,
  creatorDisplayName,
  onClose,
  titleText,
  subtitleText,
  isLoopFireworks = false,
}: Props) {
  const { t } = useTranslation();
  const share = useShareSavedRecipe(recipe, onClose);
  const passed = useTimeline(isVisible, MOMENTS_MS, (moment) => {
    if (moment === 0) triggerHaptic('success');
  });
  const headline = useEntrance(isVisible, { duration: 420, rise: 22 });
  const card = useEntrance(isVisible, { delay: 680, duration: 420, rise: 26 });
  const subtitle = useEntrance(isVisible, { delay: 1360, duration: 420 });

  return (
    <CelebrationLayer
      isVisible={isVisible}
      label={t('Home.FirstRecipeSaved.Title2')}
      areFireworksOn={passed >= 1}
      isLoopFireworks={isLoopFireworks}
      isPanelShown={passed >= 2}
      shareText={t('Home.FirstRecipeSaved.ShareCta')}
      onShare={share}
      leaveText={t('Home.FirstRecipeSaved.MaybeLater')}
      onLeave={onClose}
    >
      <Animated.View style={headline}>
        <Display2 style={styles.centred}>{titleText}</Display2>
        <Title1 accessibilityRole="header" style={styles.centred}>
          {t('Home.FirstRecipeSaved.Title2')}
        </Title1>
      </Animated.View>
      <Animated.View style={card}>
        <RecipeCard
          recipeTitle={recipe.name ?? ''}
          creatorDisplayName={creatorDisplayName}
          recipeHeroMedia={recipe.media?.[0]}
          creatorAvatarMedia={creatorAvatarMedia}
        />
      </Animated.View>
      <Animated.View style={[styles.subtitle, subtitle]}>
        <Title1 style={styles.centred}>{subtitleText}</Title1>
      </Animated.View>
    </CelebrationLayer>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  subtitle: { marginTop: 8 },
});
