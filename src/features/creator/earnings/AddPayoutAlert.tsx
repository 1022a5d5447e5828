/*
 * Shows a warning card with an icon, two texts and two buttons, which fades out when closed. The
 * view stays mounted at zero opacity, so the cards below it don't jump up. Whether it is closed
 * lives only in this component.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useTranslation } from '#/i18n';
import { outOfReach } from '#/platform/screen/outOfReach';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { Body4, Title5, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { SimpleCard } from './SimpleCard';
import { TextIcon } from './TextIcon';

const { colors } = mainTheme;

/** Says that a way to be paid is missing. Closed, it leaves its place empty. */
export function AddPayoutAlert() {
  const { t } = useTranslation();
  // Nothing stores this, so the alert is back after the component has been unmounted and mounted
  // again.
  const [isClosed, setIsClosed] = useState(false);
  // A change of isClosed gives the style a new target, and withTiming moves the opacity there in
  // 300 ms.
  const fading = useAnimatedStyle(() => ({
    opacity: withTiming(isClosed ? 0 : 1, { duration: 300 }),
  }));
  // Opacity alone only hides: an invisible view would still take presses meant for nothing on
  // show. So the same flag also switches off pointer events, at once and not after the fade.
  return (
    <Animated.View
      {...outOfReach(isClosed)}
      // In an animated style a browser would take "none" and never give it back.
      pointerEvents={isClosed ? 'none' : 'auto'}
      style={fading}
    >
      <SimpleCard style={styles.card}>
        <TextIcon />
        <View style={styles.texts}>
          <Title5>{t('Creator.Settings.CreatorAccount.Earnings.AddPayoutMethod.title')}</Title5>
          <Body4>{t('Creator.Settings.CreatorAccount.Earnings.AddPayoutMethod.body')}</Body4>
          <View style={styles.buttons}>
            <UnderLineTextButton
              fontName="Underline_2"
              title={t('Creator.Settings.CreatorAccount.Earnings.AddPayoutMethod.Close')}
              onPress={() => setIsClosed(true)}
            />
            <ScaleButton containerStyle={styles.pill}>
              <Title6 style={styles.pillText}>
                {t('Creator.Settings.CreatorAccount.Earnings.AddPayoutMethod.SetUpPayouts')}
              </Title6>
            </ScaleButton>
          </View>
        </View>
      </SimpleCard>
    </Animated.View>
  );
}

/**
 * The texts take the width that the icon leaves. The buttons stand at opposite ends and wrap below
 * each other when long translations don't fit side by side.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 8,
  },
  pill: {
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderRadius: 8,
    backgroundColor: colors.shade_2,
  },
  pillText: { color: colors.shade_1 },
});
