import { Pressable, StyleSheet, View } from 'react-native';

import type { Nutrition } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { StyledLine } from '#/ui/layout';
import { Card } from '#/ui/layout/Card';
import { LinearGradientLine } from '#/ui/layout/LinearGradientLine';
import { Subtitle4, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { CaloriesRow } from './CaloriesRow';
import { MacroDials } from './MacroDials';

type Props = {
  nutrition: Nutrition;
  /** Without it the panel leads nowhere. */
  onPress?: () => void;
};

/** The main figures of one serving. */
export function NutritionPanelPreview({ nutrition, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Card>
      <Pressable accessibilityRole={onPress && 'button'} disabled={!onPress} onPress={onPress}>
        <View style={styles.header}>
          <Title3>{t('RecipePreview.NutritionPanel.title')}</Title3>
          <Subtitle4 style={styles.perServing}>
            {t('RecipePreview.NutritionPanel.perServing').toLowerCase()}
          </Subtitle4>
          {onPress && <Icon name="ChevronRight" size={24} />}
        </View>
        <StyledLine />
        <View style={styles.calories}>
          <CaloriesRow nutrition={nutrition} />
        </View>
        <LinearGradientLine />
        <View style={styles.dials}>
          <MacroDials nutrition={nutrition} inset={41} />
        </View>
      </Pressable>
    </Card>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
  perServing: { flex: 1, color: mainTheme.colors.neutral_7 },
  calories: { flexDirection: 'row', gap: 16, paddingVertical: 20 },
  dials: { paddingTop: 20 },
});
