import { Pressable, StyleSheet, View } from 'react-native';
import { type TextKey, useTranslation } from '#/i18n';
import type { AppLanguageCode } from '#/i18n/languages';
import { pressedByKey } from '#/platform/screen/pressKey';
import { Icon } from '#/ui/icon/Icon';
import { Body4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { getLanguageFlagIcon } from './appLanguages';

const { colors } = mainTheme;

type Props = { code: AppLanguageCode; isSelected: boolean; onPress: () => void };

export function LanguageRow({ code, isSelected, onPress }: Props) {
  const { t } = useTranslation();
  const texts = `Settings.Support.LanguageSelect.languages.${code}`;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      {...pressedByKey(' ', onPress)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name={getLanguageFlagIcon(code)} size={32} fill={colors.neutral_7} />
      <View style={styles.names}>
        <Title5 numberOfLines={1}>{t(`${texts}.name` as TextKey)}</Title5>
        <Body4 numberOfLines={1} style={styles.subtitle}>
          {t(`${texts}.subtitle` as TextKey)}
        </Body4>
      </View>
      <View style={[styles.mark, isSelected && styles.selected]}>
        {isSelected && <Icon name="Check" size={16} color={colors.shade_1} fill={colors.shade_1} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { height: 64, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 18 },
  pressed: { backgroundColor: colors.neutral_1 },
  names: { flex: 1, marginHorizontal: 16 },
  // A browser would put names that are written from the right at the other end.
  subtitle: { textAlign: 'left', color: colors.neutral_7 },
  mark: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 14,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  selected: { borderColor: colors.primary_1, backgroundColor: colors.primary_1 },
});
