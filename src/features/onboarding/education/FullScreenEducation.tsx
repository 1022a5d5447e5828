/*
 * Draws a page without BasePage: a picture behind everything, a back button above it, and a column
 * with the logo, the words and one button. Each part takes 600 ms to come in. Picture and logo
 * start at once, the words after 120 ms and the button after 300 ms, so everything stands still
 * after 900 ms. Texts arrive already translated, and both ways off the page are left to the
 * caller.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeInUp } from 'react-native-reanimated';

import { triggerHaptic } from '#/platform/device/haptics';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { StyledPadding } from '#/ui/layout';
import { TavoPlateIcon } from '#/ui/plates/TavoPlateIcon';
import { Logo3, Subtitle3, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { PageBackButton } from '../kit/PageBackButton';
import { usePageInsets } from '../kit/usePageInsets';

const { colors } = mainTheme;
/**
 * Kept out of the translations, and hidden from screen readers together with its icon.
 */
const WORDMARK = 'tavo';
/**
 * The last two hex digits are the opacity: 00 is clear, and E6 is 230 of 255, about 90 %. With the
 * stops at 0, 0.25, 0.8 and 1, the shade fades in over the first quarter, holds, and fades out
 * over the last fifth. The clear ends keep the same red, green and blue, so that only the opacity
 * changes on the way.
 */
const SHADE = ['#1E0C2400', '#1E0C24E6', '#1E0C24E6', '#1E0C2400'] as const;

type Props = {
  title: string;
  subtitle: string;
  buttonText: string;
  /**
   * A bundled image, as the number that Metro gives it, and not an address.
   */
  imageSource: number;
  onBackPress: () => void;
  onNextPress: () => void;
};

/** A picture that fills the screen, with a few words on it. */
export function FullScreenEducation({
  title,
  subtitle,
  buttonText,
  imageSource,
  onBackPress,
  onNextPress,
}: Props) {
  // Pads the content column as a style. The back button lies outside that column, so it has to add
  // paddingTop to its own distance of 20.
  const insets = usePageInsets();
  function goOn() {
    triggerHaptic();
    onNextPress();
  }

  return (
    <View style={styles.page}>
      <Animated.View entering={FadeIn.duration(600)} style={StyleSheet.absoluteFill}>
        <Image source={imageSource} contentFit="cover" style={styles.picture} />
      </Animated.View>
      <View style={[styles.back, { top: insets.paddingTop + 20 }]}>
        <PageBackButton onPress={onBackPress} />
      </View>
      <View style={[styles.content, insets]}>
        <StyledPadding height={8} />
        <Animated.View entering={FadeInUp.duration(600)} style={styles.logo} aria-hidden>
          <View style={styles.shadow}>
            <TavoPlateIcon scale={0.9} />
          </View>
          <Logo3 style={[styles.white, styles.wordShadow]}>{WORDMARK}</Logo3>
        </Animated.View>
        <Animated.View entering={FadeInUp.duration(600).delay(120)} style={styles.words}>
          <View style={styles.text}>
            <LinearGradient colors={SHADE} locations={[0, 0.25, 0.8, 1]} style={styles.shade} />
            <Title1 accessibilityRole="header" style={styles.white}>
              {title}
            </Title1>
            <Subtitle3 style={styles.white}>{subtitle}</Subtitle3>
          </View>
        </Animated.View>
        <Animated.View entering={FadeInUp.duration(600).delay(300)} style={styles.button}>
          <SolidButton
            text={buttonText}
            type="big"
            borderRadius={999}
            backgroundColor={colors.primary_1}
            onPress={goOn}
          />
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * The words block takes the free height and holds its text at the lower end, which keeps the
 * button at the bottom. The shade reaches 56 above the text and 40 below it; that 40 equals the
 * paddingBottom of the words block, so the two should change together. The back button needs its
 * zIndex because the content is drawn after it and covers the same area.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', backgroundColor: colors.shade_2 },
  picture: { width: '100%', height: '100%' },
  content: { flex: 1 },
  logo: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  shadow: {
    shadowColor: colors.shade_2,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.7,
    shadowRadius: 4,
    elevation: 4,
    borderRadius: 999,
  },
  wordShadow: {
    textShadowColor: '#222222B3',
    textShadowOffset: { width: 0, height: 4 },
    textShadowRadius: 4,
  },
  words: { flex: 1, justifyContent: 'flex-end', paddingBottom: 40 },
  text: { gap: 12, paddingHorizontal: 18 },
  // Long words and large type reach into the bright part of the picture.
  shade: { position: 'absolute', top: -56, right: 0, bottom: -40, left: 0 },
  white: { color: colors.shade_1, textAlign: 'center' },
  button: { paddingHorizontal: 18 },
  back: { position: 'absolute', left: 24, zIndex: 1 },
});
