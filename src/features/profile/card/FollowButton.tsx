/*
 * Turns a relationship into one button: followButton's helpers supply its look and what a press
 * means. A follow is reported to the parent at once, whereas an unfollow opens a dialogue and is
 * reported after the person confirms. The relationship itself belongs to the parent; the sole
 * state here is whether the dialogue is open.
 */
import { useState } from 'react';

import type { RelationshipStatus } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

import { followActionFor, getButtonPropsByRelationship } from './followButton';

type Props = {
  relationshipStatus: RelationshipStatus;
  isRequestInFlight: boolean;
  onFollow?: () => void;
  onUnfollow?: () => void;
};

/** Follows at once; asks before it ends a following or a friendship. */
export function FollowButton({
  relationshipStatus,
  isRequestInFlight,
  onFollow,
  onUnfollow,
}: Props) {
  const { t } = useTranslation();
  const [isAsking, setIsAsking] = useState(false);
  // The icon is taken out because it is a name that must become an element; the rest is spread
  // onto the button.
  const { icon, ...look } = getButtonPropsByRelationship(t, relationshipStatus, mainTheme);
  const action = followActionFor(relationshipStatus);

  // Any other action does nothing, and a missing callback is skipped.
  function press() {
    if (action === 'unfollow') setIsAsking(true);
    if (action === 'follow') onFollow?.();
  }

  return (
    <>
      <SolidButton
        {...look}
        disabled={look.disabled || isRequestInFlight}
        isLoading={isRequestInFlight}
        icon={icon && <Icon name={icon} size={16} fill={look.fontColor} />}
        iconGap={12}
        onPress={press}
      />
      <DialogueModal
        visible={isAsking}
        title={t('UserProfile.DialogueModal.title')}
        primaryButtonText={t('UserProfile.DialogueModal.primaryButtonText')}
        primaryButtonAction={() => {
          // The dialogue closes first, so it doesn't wait for the request; isRequestInFlight then
          // disables the button.
          setIsAsking(false);
          onUnfollow?.();
        }}
        secondaryButtonText={t('UserProfile.DialogueModal.secondaryButtonText')}
        secondaryButtonAction={() => setIsAsking(false)}
      />
    </>
  );
}
