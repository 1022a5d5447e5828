/*
 * Draws a round plus button with its label, as large as the avatars of the row unless the caller
 * gives another size. It keeps no state and leaves the action to `onPress`. One label is both
 * drawn and given to screen readers: the caller's text, or the translated default.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { FITTING_LINE, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { AVATAR_SIZE } from './FriendAvatar';

const { colors } = mainTheme;

type Props = {
  onPress: () => void;
  size?: number;
  backgroundColor?: string;
  buttonText?: string;
};

/** Ends the row of friends, or is all of it. */
export function AddFriendButton({
  onPress,
  size = AVATAR_SIZE,
  backgroundColor = colors.neutral_2,
  buttonText,
}: Props) {
  const { t } = useTranslation();
  const label = buttonText ?? t('Social.FriendsSection.AddFriendButton');
  // The plus grows with the circle, at 0.45 of its size and rounded: 60 gives 27.
  return (
    <ScaleButton accessibilityLabel={label} onPress={onPress} containerStyle={styles.button}>
      <View style={[styles.circle, { width: size, height: size, backgroundColor }]}>
        <Icon name="PlusSmall" size={Math.round(size * 0.45)} fill={colors.neutral_7} />
      </View>
      <Title6 {...FITTING_LINE}>{label}</Title6>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  button: { gap: 8 },
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
});
