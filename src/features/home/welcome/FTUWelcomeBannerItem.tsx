/*
 * Draws one row of the welcome card, a button with a tick mark, a picture and texts, and lets it
 * fade once its step is completed. useFadeAway times the fade and tells the parent through
 * onFadeComplete. A row that has gone renders nothing but stays mounted, so it comes back if
 * isCompleted turns false.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle4, TEXT_MIN_SCALE_COMPACT, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { useFadeAway } from './useFadeAway';

const { colors } = mainTheme;

type Props = {
  isCompleted: boolean;
  /**
   * The number that React Native's bundler gives an imported picture.
   */
  iconImage: number;
  title: string;
  /**
   * When missing, the accessibility label is the title alone; otherwise both are joined by a
   * comma.
   */
  subtitle?: string;
  onPress: () => void;
  /** The step has been ticked and has gone. */
  onFadeComplete: () => void;
};

/** One step of the welcome card. */
export function FTUWelcomeBannerItem({
  isCompleted,
  iconImage,
  title,
  subtitle,
  onPress,
  onFadeComplete,
}: Props) {
  // The delay leaves the filled tick in view for 600 ms; with the 300 ms of fading the row is gone
  // after about 900.
  const { isGone, fading } = useFadeAway(isCompleted, { delay: 600, onGone: onFadeComplete });
  if (isGone) return null;
  return (
    <Animated.View style={fading}>
      <ScaleButton
        accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}
        scaleAmount={0.96}
        containerStyle={styles.row}
        onPress={onPress}
      >
        <Icon
          name={isCompleted ? 'CheckInCircle' : 'CircleUnfill'}
          size={24}
          color={isCompleted ? colors.primary_1 : colors.neutral_4}
          fill={isCompleted ? colors.primary_1 : undefined}
        />
        <View style={styles.box}>
          <Image source={iconImage} style={styles.picture} />
          <View style={styles.texts}>
            <Title5 adjustsFontSizeToFit minimumFontScale={TEXT_MIN_SCALE_COMPACT}>
              {title}
            </Title5>
            {subtitle && <Subtitle4 style={styles.subtitle}>{subtitle}</Subtitle4>}
          </View>
          <Icon name="ChevronRight" size={20} />
        </View>
      </ScaleButton>
    </Animated.View>
  );
}

/**
 * The box fills the width beside the tick mark, and the texts fill what picture and chevron leave,
 * so long texts stay between the two instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    flex: 1,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
  },
  picture: { width: 48, height: 48 },
  texts: { flex: 1, gap: 2 },
  subtitle: { color: colors.neutral_7 },
});
