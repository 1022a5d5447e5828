import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { GlowEffectWrapper } from './GlowEffectWrapper';

const { colors, shadows } = mainTheme;

type Props = {
  servings: number | undefined;
  scale: number;
  /** Missing where there are no amounts. */
  onServingsPress?: () => void;
  /** Missing for what nobody else could open. */
  onSharePress?: () => void;
};

/** How many the recipe is for, and the way to pass it on. */
export function ActionButtons({ servings, scale, onServingsPress, onSharePress }: Props) {
  const { t } = useTranslation();

  return (
    <View style={styles.row}>
      {onServingsPress && (
        <View style={styles.half}>
          <Pill
            iconName="FilterArrowUpDown"
            text={
              servings
                ? t('RecipePreviewScreen.ActionButtons.Servings', { count: servings * scale })
                : '-'
            }
            onPress={onServingsPress}
          />
        </View>
      )}
      {onSharePress && (
        <GlowEffectWrapper style={styles.half}>
          <Pill
            iconName="Share"
            text={t('RecipePreviewScreen.ActionButtons.Share')}
            onPress={onSharePress}
          />
        </GlowEffectWrapper>
      )}
    </View>
  );
}

const Pill = ({
  iconName,
  text,
  onPress,
}: {
  iconName: IconName;
  text: string;
  onPress: () => void;
}) => (
  <ScaleButton onPress={onPress} containerStyle={styles.pill}>
    <Icon name={iconName} size={24} />
    <Title5 numberOfLines={1}>{text}</Title5>
  </ScaleButton>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  pill: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    borderRadius: 999,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
});
