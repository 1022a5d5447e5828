import { StyleSheet, View } from 'react-native';

import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { Title3, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useRecipeContext } from '../screen/RecipeContext';
import { SCALE_VALUES, scaleIndex, timesText } from '../servings/scaleValues';
import { Slider } from '../slider/Slider';

const PICTURE_SIZE = 78;

/** The recipe, and for how many to shop. The amounts follow each step of the slider. */
export function Header({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { scale, setScale } = useRecipeContext();
  const servings = recipe.servings ? String(scale * recipe.servings) : timesText(scale);
  return (
    <View style={styles.header}>
      <View style={styles.recipe}>
        <BaseImage
          mediaItem={recipe.media?.[0]}
          size={PICTURE_SIZE}
          style={styles.picture}
          defaultIcon="DocTextImageGray"
          defaultIconSize={40}
        />
        <Title3 numberOfLines={2} style={styles.rest}>
          {recipe.name}
        </Title3>
      </View>
      <View style={styles.bar}>
        <Icon name="ForkKnife" size={24} />
        <Title4 style={styles.servings}>{servings}</Title4>
        <View style={styles.rest}>
          <Slider
            value={scaleIndex(scale)}
            maximumValue={SCALE_VALUES.length - 1}
            step={1}
            accessibilityLabel={t('RecipeDetailsCard.Servings')}
            valueText={servings}
            onValueChange={(index) => setScale(SCALE_VALUES[index] ?? 1)}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 24 },
  recipe: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 12 },
  rest: { flex: 1 },
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderRadius: 31,
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_3,
  },
  // Wide enough for any number, also in large type: the slider must not move under the finger.
  servings: { width: 48 },
});
