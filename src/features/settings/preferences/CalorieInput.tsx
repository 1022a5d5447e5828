import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Display4, TextInputTitle3 } from '#/ui/text';
import { growing } from '#/ui/text/inputLook';
import { mainTheme } from '#/ui/theme';

import { readGoal } from './calorieGoal';

const { colors, typography } = mainTheme;

type Props = { goal: number; onChange: (goal: number) => void };

export function CalorieInput({ goal, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <TextInputTitle3
        accessibilityLabel={t('YourPreferences.Nutrition.descriptionTitle')}
        value={String(goal)}
        onChangeText={(text) => onChange(readGoal(text))}
        keyboardType="numeric"
        maxLength={9}
        autoFocus
        selectTextOnFocus
        textStyle={typography.display4}
        style={[growing, styles.input]}
      />
      <Display4 style={{ color: goal === 0 ? colors.neutral_6 : colors.shade_2 }}>
        {t('YourPreferences.Nutrition.unit')}
      </Display4>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  input: { minWidth: 32, textAlign: 'center', color: colors.shade_2 },
});
