import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { FITTING_LINE, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { timesText } from '../servings/scaleValues';
import { GlowEffectWrapper } from './GlowEffectWrapper';

const { colors, shadows } = mainTheme;

type Props = {
  servings: number | undefined;
  scale: number;
  /** Missing where there are no amounts to change. */
  onServingsPress?: () => void;
  onSharePress: () => void;
};

/** How many the recipe is for, and the way to pass it on. */
export function ActionButtons({ servings, scale, onServingsPress, onSharePress }: Props) {
  const { t } = useTranslation();
  // Without a number of servings, that the amounts are multiplied is all there is to say.
  const times = scale === 1 ? '-' : timesText(scale);

  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <Pill
          iconName="FilterArrowUpDown"
          text={
            servings
              ? t('RecipePreviewScreen.ActionButtons.Servings', { count: servings * scale })
              : times
          }
          label={servings ? undefined : `${t('RecipeDetailsCard.Servings')} ${times}`}
          onPress={onServingsPress}
        />
      </View>
      <GlowEffectWrapper style={styles.half}>
        <Pill
          iconName="Share"
          text={t('RecipePreviewScreen.ActionButtons.Share')}
          onPress={onSharePress}
        />
      </GlowEffectWrapper>
    </View>
  );
}

type PillProps = { iconName: IconName; text: string; label?: string; onPress?: () => void };

const Pill = ({ iconName, text, label, onPress }: PillProps) => (
  <ScaleButton
    accessibilityLabel={label}
    disabled={!onPress}
    onPress={onPress}
    containerStyle={[styles.pill, !onPress && styles.disabled]}
  >
    <Icon name={iconName} size={24} />
    <Title5 {...FITTING_LINE} minimumFontScale={0.65} style={styles.text}>
      {text}
    </Title5>
  </ScaleButton>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  text: { flexShrink: 1 },
  disabled: { opacity: 0.4 },
  pill: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    borderRadius: 999,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
});
