import { useEffect, useEffectEvent, useState } from 'react';

import { trackEvent } from '#/analytics/track';
import type { Creator } from '#/core/creators/records';
import { getOriginalCreatorId } from '#/core/recipes/helpers';
import { selectIsSheetOpen } from '#/core/store/bottomSheetSlice';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import type { KitchenListItem } from '#/features/kitchen';
import type { TasteProfile } from '#/features/plates';
import { shareFriendInvite } from '#/features/sharing';
import { useTranslation } from '#/i18n';
import { RecipeSavedCelebrationOverlay } from './RecipeSavedCelebrationOverlay';
import { TasteProfileUnlockCelebrationModal } from './TasteProfileUnlockCelebrationModal';
import { type Kitchen, useFirstRecipe } from './useFirstRecipe';
import { useTasteUnlock } from './useTasteUnlock';

/** The overlay fades out before it goes. */
const FADE_MS = 500;

type Props = {
  userId: string;
  kitchen: Kitchen;
  creators: Record<string, Creator>;
  tasteProfile: TasteProfile | null;
  totalSaves: number | null;
  isHomeFocused: boolean;
  isImportOverlayShown: boolean;
};

type Celebration = { recipe: KitchenListItem } | 'taste';

/** The great moments of the first days. There is one place for them, so never two at a time. */
export function Celebrations({
  userId,
  kitchen,
  creators,
  tasteProfile,
  totalSaves,
  isHomeFocused,
  isImportOverlayShown,
}: Props) {
  const { t } = useTranslation();
  const profile = useAppSelector(selectCurrentUserProfile);
  const [celebration, setCelebration] = useState<Celebration | null>(null);
  const [isLeaving, setIsLeaving] = useState(false);
  const isSheetOpen = useAppSelector(selectIsSheetOpen);
  const isInView = isHomeFocused && !isImportOverlayShown;
  const isVisible = isInView && !isLeaving;
  const isTaste = celebration === 'taste';
  const recipe = celebration && !isTaste ? celebration.recipe : null;

  const { firstRecipe, markCheered } = useFirstRecipe(userId, kitchen);
  const { isTasteUnlockDue, markTasteUnlockBegun, storeTasteUnlockShown } = useTasteUnlock(
    userId,
    totalSaves,
    recipe !== null,
  );

  // It mustn't cover what somebody is doing.
  if (!celebration && isInView && !isSheetOpen) {
    if (firstRecipe) setCelebration({ recipe: firstRecipe });
    else if (isTasteUnlockDue) {
      markTasteUnlockBegun();
      setCelebration('taste');
    }
  }

  const isRecipeCheered = recipe !== null;
  const rememberCheer = useEffectEvent(markCheered);
  useEffect(() => {
    if (isRecipeCheered) rememberCheer();
  }, [isRecipeCheered]);

  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => {
      setCelebration(null);
      setIsLeaving(false);
    }, FADE_MS);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  async function share() {
    if ((await shareFriendInvite(t, profile?.username)) !== 'shared') return;
    trackEvent('taste_profile_celebration_shared', {});
    setIsLeaving(true);
  }

  const creator = creators[(recipe && getOriginalCreatorId(recipe)) ?? ''];
  return (
    <>
      {recipe && (
        <RecipeSavedCelebrationOverlay
          isVisible={isVisible}
          recipe={recipe}
          creatorAvatarMedia={creator?.media}
          creatorDisplayName={creator?.name?.trim() || recipe.creator_name?.trim() || '—'}
          titleText={t('Home.FirstRecipeSaved.Title1')}
          subtitleText={t('Home.FirstRecipeSaved.Subtitle')}
          onClose={() => setIsLeaving(true)}
        />
      )}
      <TasteProfileUnlockCelebrationModal
        isVisible={isTaste && isVisible}
        {...{ userId, tasteProfile, profile }}
        onModalFullyShown={storeTasteUnlockShown}
        onSharePress={share}
        onDismiss={() => {
          trackEvent('taste_profile_celebration_dismissed', {});
          setIsLeaving(true);
        }}
      />
    </>
  );
}
