import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Display4, TextInputTitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { readGoal } from './calorieGoal';

const { colors, typography } = mainTheme;

type Props = { goal: number; onChange: (goal: number) => void };

export function CalorieInput({ goal, onChange }: Props) {
  const { t } = useTranslation();
  const text = String(goal);
  return (
    <View style={styles.row}>
      <View>
        {/* A field doesn't grow with its text in a browser, so the text below gives it its width. */}
        <Display4 aria-hidden style={styles.measure}>
          {text}
        </Display4>
        <TextInputTitle3
          accessibilityLabel={t('YourPreferences.Nutrition.descriptionTitle')}
          value={text}
          onChangeText={(next) => onChange(readGoal(next))}
          keyboardType="numeric"
          maxLength={9}
          autoFocus
          selectTextOnFocus
          textStyle={typography.display4}
          style={styles.input}
        />
      </View>
      <Display4 style={{ color: goal === 0 ? colors.neutral_6 : colors.shade_2 }}>
        {t('YourPreferences.Nutrition.unit')}
      </Display4>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  measure: { minWidth: 32, paddingHorizontal: 4, opacity: 0 },
  input: { position: 'absolute', inset: 0, textAlign: 'center', color: colors.shade_2 },
});
