/*
 * Shows a picture, texts, a close button and an optional action button in a modal layer, either
 * across the whole screen or as a card. The parent owns whether it is open; closing by the button
 * or by going back only calls `onClose`. The content is mounted at opacity 0 and fades in when the
 * picture reports that it has loaded or failed. Picture, texts and close button are built once and
 * placed in whichever layout applies, while the props left over go to the action button.
 */
import { Image, type ImageProps, type ImageStyle } from 'expo-image';
import { useEffect } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { useIsOnTop } from '#/ui/dialogue/useIsOnTop';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import type { IconName } from '#/ui/icon/Icon';
import { StyledLine, StyledPadding } from '#/ui/layout';
import { Subtitle3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { NewFeatureBadge } from './NewFeatureBadge';

const { colors } = mainTheme;
/**
 * In milliseconds. Only the appearing is faded: hiding sets the opacity without a transition.
 */
const FADE = { duration: 220 };

type Props = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  subtitle?: string;
  backgroundImage: ImageProps['source'];
  backgroundImageStyle?: StyleProp<ImageStyle>;
  /** Without it there is no button. */
  primaryButtonText?: string;
  primaryButtonAction?: () => void;
  primaryButtonIsLoading?: boolean;
  primaryButtonIconName?: IconName;
  primaryButtonIconSize?: number;
  primaryButtonIconColor?: string;
  /** False shows a card over the dimmed screen. */
  isFullScreen?: boolean;
};

/** Introduces a feature. `useOneTimeEducationModal` knows when. */
export function NewFeatureEducationModal({
  isVisible: isOpen,
  onClose,
  title,
  subtitle,
  backgroundImage,
  backgroundImageStyle,
  isFullScreen = true,
  ...button
}: Props) {
  // The hook stands first because `&&` would skip it while the modal is closed, and hooks must run
  // on each render. When it gives false the modal hides without calling `onClose`, so the parent's
  // state stays open and the modal returns once the hook gives true.
  const isVisible = useIsOnTop() && isOpen;
  const { top, bottom } = useSafeAreaInsets();
  const opacity = useSharedValue(0);
  // Reads the shared value inside the animated style, so the fade runs without rendering the
  // component again.
  const content = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const show = () => opacity.set(withTiming(1, FADE));

  // Puts the opacity back to 0 on hiding, so that the next opening doesn't begin with the content
  // fully visible before `show` is called.
  useEffect(() => {
    if (!isVisible) opacity.set(0);
  }, [isVisible, opacity]);

  // On the full screen the picture fills everything and comes first, so the panel is drawn over
  // it. In the card it takes part in the layout and scrolls with the texts. The caller's style
  // comes last and therefore wins over both.
  const picture = (
    <Image
      source={backgroundImage}
      contentFit="cover"
      onLoad={show}
      // Text without its picture still tells more than an empty screen that takes every touch.
      onError={show}
      style={[isFullScreen ? StyleSheet.absoluteFill : styles.cardPicture, backgroundImageStyle]}
    />
  );
  // An absent or empty subtitle takes its gap away with it. The `!!` turns an empty string into
  // false, so no bare string ends up outside a text component.
  const texts = (
    <>
      <NewFeatureBadge />
      <StyledPadding height={20} />
      <Title2 accessibilityRole="header" style={styles.centred}>
        {title}
      </Title2>
      {!!subtitle && (
        <>
          <StyledPadding height={isFullScreen ? 12 : 8} />
          <Subtitle3 style={styles.centred}>{subtitle}</Subtitle3>
        </>
      )}
      <StyledPadding height={isFullScreen ? 45 : 24} />
    </>
  );
  // One element for both layouts; the wrapper around it decides the corner. On the full screen it
  // sits 12 points below the top inset, in the card 16 points from the top and right edges.
  const close = <CloseIconButton onPress={onClose} backgroundColor={colors.shade_1} />;

  return (
    <ModalLayer isVisible={isVisible} label={title} onBack={onClose} animationType="none">
      {isFullScreen ? (
        <Animated.View style={[styles.screen, content]}>
          {picture}
          <View style={[styles.panel, { paddingBottom: bottom }]}>
            <View style={styles.panelTexts}>{texts}</View>
            <StyledLine />
            <View style={styles.panelButton}>
              <CallToAction {...button} />
            </View>
          </View>
          <View style={[styles.screenClose, { top: top + 12 }]}>{close}</View>
        </Animated.View>
      ) : (
        <Animated.View style={[styles.dim, content]}>
          <View style={styles.card}>
            <ScrollView bounces={false} style={styles.cardScroll}>
              {picture}
              <View style={styles.cardTexts}>{texts}</View>
            </ScrollView>
            <View style={styles.cardButton}>
              <CallToAction {...button} />
            </View>
            <View style={styles.cardClose}>{close}</View>
          </View>
        </Animated.View>
      )}
    </ModalLayer>
  );
}

/**
 * Picks the button's props out of `Props` by prefix: `primaryButtonText` stays, `title` maps to
 * `never` and drops out. Optional props stay optional. A new prop with this prefix reaches the
 * button through the rest object, but one without it must be destructured in the modal, or it
 * lands there too.
 */
type ButtonProps = {
  [Name in keyof Props as Name extends `primaryButton${string}` ? Name : never]: Props[Name];
};

/**
 * An empty text counts as none and renders nothing, whatever the other props say. The defaults for
 * size and colour apply only to undefined, which is also what the modal passes on when its caller
 * leaves them out.
 */
const CallToAction = ({
  primaryButtonText,
  primaryButtonAction,
  primaryButtonIsLoading,
  primaryButtonIconName,
  primaryButtonIconSize = 24,
  primaryButtonIconColor = colors.shade_1,
}: ButtonProps) =>
  primaryButtonText ? (
    <LinearGradientActionButton
      text={primaryButtonText}
      onPress={primaryButtonAction}
      isLoading={primaryButtonIsLoading}
      iconName={primaryButtonIconName}
      iconSize={primaryButtonIconSize}
      iconColor={primaryButtonIconColor}
      borderRadius={28}
    />
  ) : null;

/**
 * The ratio sets the picture's height from the card's width: at the greatest width of 420 points
 * it is 420 × 392 / 373, about 441 points.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.neutral_1 },
  panel: { backgroundColor: colors.shade_1 },
  panelTexts: { paddingTop: 24, paddingHorizontal: 24 },
  panelButton: { padding: 18 },
  screenClose: { position: 'absolute', left: 18 },
  dim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 18,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 420,
    overflow: 'hidden',
    borderRadius: 28,
    backgroundColor: colors.shade_1,
  },
  // On a low screen the picture scrolls, so that the buttons stay within reach.
  cardScroll: { flexGrow: 0 },
  cardPicture: { width: '100%', aspectRatio: 373 / 392 },
  cardTexts: { paddingTop: 20, paddingHorizontal: 24 },
  cardButton: { paddingHorizontal: 24, paddingBottom: 24 },
  cardClose: { position: 'absolute', top: 16, right: 16 },
});
