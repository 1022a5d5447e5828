import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { type TextKey, useTranslation } from '#/i18n';
import { mainTheme } from '#/ui/theme';

import { BottomButton } from '../kit/BottomButton';
import { PictureContent } from '../kit/PictureContent';

type Props = {
  titleKey: TextKey;
  subtitleKey?: TextKey;
  buttonKey: TextKey;
  imageSource: number;
  isGradientButton?: boolean;
  onNextPress: () => void;
};

/** Something that Tavo does. Its picture rises into place. */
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
    <PictureContent
      title={t(titleKey)}
      subtitle={subtitleKey && t(subtitleKey)}
      imageSource={imageSource}
      motion={rising}
    >
      <BottomButton
        text={t(buttonKey)}
        isGradientButton={isGradientButton}
        backgroundColor={mainTheme.colors.primary_1}
        buttonBorderRadius={999}
        onPress={onNextPress}
      />
    </PictureContent>
  );
}
