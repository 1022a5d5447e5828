/*
 * Draws a pill with a creator's picture and name, which folds to the picture alone when compact
 * and otherwise leads to the creator. One shared value, expansion, runs between 0 and 1 and moves
 * the name, the spacing, the badge and the second creator's picture in step, without a render for
 * each frame. The name can only unfold to a known width, so WidthOf first reports that of a second
 * copy of the text, which goes once a width is there.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import type { ResolvedCreator } from '#/core/creators/creators';
import { openUrl } from '#/platform/device/links';
import { isWebAddress } from '#/platform/screen/webAddress';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { Title4 } from '#/ui/text';

import { CreatorPicture } from './CreatorPicture';
import { PillBadge } from './PillBadge';
import { CREATOR_PILL_BUTTON_HEIGHT, PILL_MARGIN, pillStyles } from './pill';
import { WidthOf } from './WidthOf';

const EXPANSION = { duration: 300, easing: Easing.inOut(Easing.quad) };
const RIGHT_ICON_SIZE = 20;

type Props = {
  creator: ResolvedCreator;
  /**
   * Opens a profile only if the creator also has a user_id. Without that it serves tracking alone.
   */
  creatorUid?: string;
  /** Opened when the creator has no account in the app. */
  recipeUrl?: string;
  /** Peeks out behind the pill. */
  forkedByCreator?: ResolvedCreator;
  /** The picture alone; a change is animated. */
  isCompact?: boolean;
  rightIconName?: IconName;
  forkedRecipeBadgeText?: string;
};

/** Names the creator of a recipe on top of its picture, and leads to them. */
export function CreatorPillButton({
  creator,
  creatorUid,
  recipeUrl,
  forkedByCreator,
  isCompact = false,
  rightIconName,
  forkedRecipeBadgeText,
}: Props) {
  const navigation = useNavigation();
  // Zero means not yet measured. Until then the measuring copy is rendered and the name itself
  // adds nothing to the width.
  const [nameWidth, setNameWidth] = useState(0);
  // Starts at its end state, so the first run of the effect goes from 1 to 1 or from 0 to 0 and
  // nothing moves on mount. Only a later change of isCompact is seen as an animation.
  const expansion = useSharedValue(isCompact ? 0 : 1);
  useEffect(() => expansion.set(withTiming(isCompact ? 0 : 1, EXPANSION)), [expansion, isCompact]);

  const pageOf = creator.user_id ? creatorUid : undefined;

  function open() {
    trackFeature(FeatureName.CREATOR_PILL_BUTTON, 'button_clicked', {
      creator_id: creatorUid,
      creator_name: creator.name,
    });
    // The profile comes before the recipe's address, which is opened only if it is a web address.
    // The button is disabled when neither is there, and also while compact, so such presses aren't
    // tracked either.
    if (pageOf) navigation.navigate(SCREENS.CREATORS.CREATOR_PROFILE, { creatorId: pageOf });
    else if (isWebAddress(recipeUrl)) openUrl(recipeUrl);
  }

  // Folded, the gap is 0 and the right padding is PILL_MARGIN, so no room is left for the hidden
  // name. Half way, the gap is 3 and the padding has grown by 4.
  const pill = useAnimatedStyle(() => ({
    gap: 6 * expansion.get(),
    paddingRight: PILL_MARGIN + 8 * expansion.get(),
  }));
  // The icon folds away with the name, so its size belongs to the animated width: a name of 80
  // with an icon makes 100, and 50 half way. Where the box is too narrow for that, flexShrink lets
  // the name give way and be cut to one line.
  const fullWidth = nameWidth + (rightIconName ? RIGHT_ICON_SIZE : 0);
  const name = useAnimatedStyle(() => ({
    opacity: expansion.get(),
    width: expansion.get() * fullWidth,
  }));
  const peeking = useAnimatedStyle(() => ({ opacity: expansion.get() }));

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[forkedRecipeBadgeText, creator.name].filter(Boolean).join(', ')}
      disabled={isCompact || !(pageOf || isWebAddress(recipeUrl))}
      onPress={open}
      style={styles.box}
    >
      {forkedByCreator?.mediaUrl && (
        <Animated.View style={[pillStyles.pill, styles.behind, peeking]}>
          <CreatorPicture creator={forkedByCreator} />
        </Animated.View>
      )}
      {forkedRecipeBadgeText ? (
        <PillBadge key={forkedRecipeBadgeText} text={forkedRecipeBadgeText} expansion={expansion} />
      ) : null}
      <Animated.View style={[pillStyles.pill, pill]}>
        <CreatorPicture creator={creator} />
        <Animated.View style={[styles.name, name]}>
          <Title4 numberOfLines={1} style={styles.text}>
            {creator.name}
          </Title4>
          {rightIconName && <Icon name={rightIconName} size={RIGHT_ICON_SIZE} />}
        </Animated.View>
      </Animated.View>
      {nameWidth === 0 && (
        <WidthOf onWidth={setNameWidth}>
          <Title4>{creator.name}</Title4>
        </WidthOf>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: '100%', height: CREATOR_PILL_BUTTON_HEIGHT },
  name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  text: { flexShrink: 1 },
  behind: { position: 'absolute', right: -46, width: 77, justifyContent: 'flex-end' },
});
