/*
 * Draws the first members, a counter for the rest and an optional plus sign as overlapping circles
 * in one pill. The contents are collected in `circles` first, because the pill's shape and the
 * stacking depend on how many there are. With `onPress` the pill is a button, without it a plain
 * view.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Avatar } from '#/ui/avatars/Avatar';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Title7 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const HEIGHT = 44;
const MOST_DRAWN = 2;

type Props = {
  collaborators?: readonly { uid: string; username?: string; profile_photo?: string | null }[];
  size?: number;
  showPlusButton?: boolean;
  borderRadius?: number;
  onPress?: () => void;
};

/** The members' pictures in a pill, which opens the friend picker. */
export function HeaderRoundIconWithUserProfilePhoto({
  collaborators = [],
  size = 36,
  showPlusButton = true,
  borderRadius = 33,
  onPress,
}: Props) {
  const { t } = useTranslation();
  // Zero or negative when everybody fits, which leaves the counter out: five people give 3 and
  // "+3", one gives -1 and no counter.
  const undrawn = collaborators.length - MOST_DRAWN;
  const more = `+${undrawn}`;
  const circles = [
    ...collaborators
      .slice(0, MOST_DRAWN)
      .map(({ uid, username, profile_photo }) => (
        <Avatar
          key={uid}
          src={profile_photo}
          size={size}
          fallbackText={username?.slice(0, 2).toUpperCase() || '??'}
          showLoadingIndicator
        />
      )),
    undrawn > 0 && <Title7 key="more">{more}</Title7>,
    showPlusButton && <Icon key="plus" name="PlusSmall" size={size / 2} />,
  ].filter((circle) => circle !== false);

  // A lone circle gets a pill as wide as it is high, so it looks round; otherwise the given radius
  // applies.
  const pill = [styles.pill, circles.length === 1 ? styles.round : { borderRadius }];
  // The first circle lies on top: three get the zIndex 3, 2 and 1. Each later one moves back over
  // its neighbour by about a sixth of the size, 6 for a size of 36. In a button the circles are
  // hidden from screen readers, as the button's label speaks for them.
  const drawn = circles.map((circle, place) => (
    <View
      key={circle.key}
      aria-hidden={onPress !== undefined}
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, zIndex: circles.length - place },
        place > 0 && { marginStart: -size * 0.1667 },
      ]}
    >
      {circle}
    </View>
  ));

  // A button without a purpose would swallow the taps on the row that holds it.
  if (!onPress) return <View style={pill}>{drawn}</View>;
  return (
    <ScaleButton
      accessibilityLabel={t('GroceryListScreen.ShareList.InviteFriend')}
      onPress={onPress}
      containerStyle={pill}
    >
      {drawn}
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: HEIGHT,
    paddingHorizontal: 3,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  round: { width: HEIGHT, borderRadius: HEIGHT },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.neutral_1,
    boxShadow: `0px 0px 0px 1.5px ${colors.shade_1}`,
  },
});
