import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { type TextKey, useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';
import { Subtitle3, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BottomButton } from '../kit/BottomButton';

type Props = {
  titleKey: TextKey;
  subtitleKey?: TextKey;
  buttonKey: TextKey;
  imageSource: number;
  isGradientButton?: boolean;
  onNextPress: () => void;
};

/** Something that Tavo does, in a sentence and a picture. */
export function OnboardingHowToContent({
  titleKey,
  subtitleKey,
  buttonKey,
  imageSource,
  isGradientButton,
  onNextPress,
}: Props) {
  const { t } = useTranslation();
  // No entering animation: in a browser, that would hold on to the size the window had then.
  const depth = useSharedValue(60);
  useEffect(() => depth.set(withTiming(0, { duration: 300 })), [depth]);
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: depth.get() }] }));

  return (
    <>
      <View style={styles.words}>
        <Title1 accessibilityRole="header" style={styles.centred}>
          {t(titleKey)}
        </Title1>
        {subtitleKey && (
          <>
            <StyledPadding height={12} />
            <Subtitle3 style={styles.centred}>{t(subtitleKey)}</Subtitle3>
          </>
        )}
      </View>
      <Animated.View style={[styles.rest, rising]}>
        <View style={styles.rest}>
          <Image source={imageSource} contentFit="contain" style={styles.picture} />
        </View>
        <BottomButton
          text={t(buttonKey)}
          isGradientButton={isGradientButton}
          backgroundColor={mainTheme.colors.primary_1}
          buttonBorderRadius={999}
          onPress={onNextPress}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  words: { paddingHorizontal: 24 },
  centred: { textAlign: 'center' },
  rest: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});
