import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Icon } from '#/ui/icon/Icon';
import { Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { IngredientToast } from './useIngredientToastManager';

const { colors } = mainTheme;
const [FADE_IN_MS, STAY_MS, FADE_OUT_MS] = [250, 800, 300];
const LONGEST_TEXT = 10;

const formatText = (text: string) =>
  text.length > LONGEST_TEXT ? `${text.slice(0, LONGEST_TEXT)}...` : text;

type Props = IngredientToast & { onRemove: (id: string) => void };

export function AnimatedIngredientToast({ id, text, status, isBatch, onRemove }: Props) {
  const { t } = useTranslation();
  const shown = useSharedValue(0);
  const remove = useEffectEvent(() => onRemove(id));

  // One that was done while the field was closed isn't shown any more.
  const fadeIn = useEffectEvent(() => {
    if (status === 'processing') shown.set(withTiming(1, { duration: FADE_IN_MS }));
  });
  useEffect(() => fadeIn(), []);

  useEffect(() => {
    if (status !== 'added') return;
    const timers = [
      setTimeout(() => shown.set(withTiming(0, { duration: FADE_OUT_MS })), STAY_MS),
      setTimeout(() => remove(), STAY_MS + FADE_OUT_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [shown, status]);

  const textWith = (name: string) =>
    isBatch
      ? t(`GroceryListScreen.ingredientToast.${status}Ingredients`)
      : `${name} ${t(`GroceryListScreen.ingredientToast.${status}`)}`;
  useAnnouncement(status === 'added' && textWith(text));

  const sliding = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: 20 * (1 - shown.get()) }],
  }));

  return (
    <Animated.View style={[styles.card, sliding]}>
      <Title4 numberOfLines={1} style={styles.text}>
        {textWith(formatText(text))}
      </Title4>
      {status === 'added' ? (
        <Icon name="CheckCircle" size={24} color={colors.neutral_7} />
      ) : (
        <ActivityIndicator
          accessibilityLabel={t('Common.Controls.Loading')}
          size={24}
          color={colors.neutral_7}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    minWidth: 255,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 6,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  text: { flexShrink: 1 },
});
