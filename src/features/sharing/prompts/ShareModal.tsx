/*
 * Lays a card with a picture, texts and a share button over a dimmed layer. Picture and texts
 * scroll together, while the close button floats above them and the share button stays below.
 * Neither press hides anything here: the modal goes when the parent changes `isVisible`.
 */
import { Image, type ImageProps } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { Subtitle3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  isVisible: boolean;
  /**
   * Also labels the layer, besides being the heading on the card.
   */
  title: string;
  /**
   * Undefined and an empty string both leave the line out. The `!!` matters for the latter, since
   * React Native wants strings inside a text element.
   */
  subtitle?: string;
  buttonText: string;
  backgroundImage: ImageProps['source'];
  onSharePress: () => void;
  /**
   * Answers both the close button and the layer's `onBack`.
   */
  onClose: () => void;
};

/** Suggests sharing, over the whole screen. `useShareModalSession` knows when. */
export function ShareModal({
  isVisible,
  title,
  subtitle,
  buttonText,
  backgroundImage,
  onSharePress,
  onClose,
}: Props) {
  return (
    <ModalLayer isVisible={isVisible} label={title} onBack={onClose} style={styles.dim}>
      <View style={styles.card}>
        <ScrollView bounces={false} style={styles.scroll}>
          <Image source={backgroundImage} contentFit="cover" style={styles.picture} />
          <View style={styles.texts}>
            <Title2 accessibilityRole="header" style={styles.centred}>
              {title}
            </Title2>
            {!!subtitle && <Subtitle3 style={styles.centred}>{subtitle}</Subtitle3>}
          </View>
        </ScrollView>
        <View style={styles.close}>
          <CloseIconButton onPress={onClose} backgroundColor={colors.shade_1} />
        </View>
        <View style={styles.button}>
          <LinearGradientActionButton
            text={buttonText}
            iconName="Share"
            iconColor={colors.shade_1}
            borderRadius={28}
            onPress={onSharePress}
          />
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * The card may shrink and its scroll area doesn't grow, so the card is as high as its content
 * until the space runs out. Hiding the overflow cuts the picture to the rounded corners. The
 * picture's height follows from its width: 360 wide gives 400.
 */
const styles = StyleSheet.create({
  dim: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(34, 34, 34, 0.5)',
  },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 420,
    overflow: 'hidden',
    borderRadius: 26,
    backgroundColor: colors.shade_1,
  },
  // On a low screen the picture scrolls, so that the buttons stay within reach.
  scroll: { flexGrow: 0 },
  picture: { width: '100%', aspectRatio: 0.9 },
  close: { position: 'absolute', top: 14, right: 14 },
  texts: { gap: 8, paddingTop: 24, paddingHorizontal: 24 },
  centred: { textAlign: 'center' },
  button: { padding: 24 },
});
