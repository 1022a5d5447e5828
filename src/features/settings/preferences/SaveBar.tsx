import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { SendingStatus } from '#/core/async/useSending';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { StyledLine } from '#/ui/layout';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const MARK_MS = 2000;

type Props = {
  isEnabled: boolean;
  status: SendingStatus;
  /** The mark of a finished save has been seen. */
  onMarkShown: () => void;
  onPress: () => void;
};

export function SaveBar({ isEnabled, status, onMarkShown, onPress }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isSaving = status === 'loading';
  const isSaved = status === 'succeeded';
  const isOpen = isEnabled && !isSaving;
  const markShown = useEffectEvent(onMarkShown);
  useEffect(() => {
    if (!isSaved) return;
    const timer = setTimeout(() => markShown(), MARK_MS);
    return () => clearTimeout(timer);
  }, [isSaved]);

  return (
    <View>
      <StyledLine />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('YourPreferences.Nutrition.saveChanges')}
        aria-busy={isSaving}
        disabled={!isOpen}
        onPress={onPress}
        style={[styles.bar, { marginBottom: Math.max(30, bottom + 12) }, isOpen && styles.open]}
      >
        {isSaving && <LoadingDots loading dotSize={12} color={colors.shade_1} />}
        {isSaved && <Icon name="Check" size={24} color={colors.shade_1} fill={colors.shade_1} />}
        {!isSaving && !isSaved && (
          <Title5 style={styles.label}>{t('YourPreferences.Nutrition.saveChanges')}</Title5>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 54,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 12,
    marginHorizontal: 24,
    borderRadius: 8,
    backgroundColor: colors.neutral_7,
  },
  open: { backgroundColor: colors.shade_2 },
  label: { color: colors.shade_1, textAlign: 'center' },
});
