/*
 * Draws the bar under a step, with a back link on the left and the main button on the right. The
 * parent owns all the state and says whether the button is active, loading or hidden. Hiding keeps
 * the bar mounted and its space taken, so the layout above doesn't jump.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/i18n';
import { outOfReach } from '#/platform/screen/outOfReach';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  /** Missing on the first step. */
  onBack?: () => void;
  /**
   * Also the button's accessibility label, so it keeps its name while the dots replace the visible
   * text.
   */
  text: string;
  onNext: () => void;
  isActive: boolean;
  isLoading: boolean;
  /** Keeps its place while it is out of reach. */
  isHidden: boolean;
};

export function StepButtons({ onBack, text, onNext, isActive, isLoading, isHidden }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Loading blocks the button even when the step is complete, so one submission can't be started
  // twice by pressing again.
  const isDisabled = !isActive || isLoading;
  // Zero opacity only hides the bar from sight; pointerEvents is what stops touches. The empty
  // View in place of a missing back link matters as well: with space-between, a lone button would
  // slide to the left edge.
  return (
    <View
      {...outOfReach(isHidden)}
      pointerEvents={isHidden ? 'none' : 'auto'}
      style={[styles.row, { marginBottom: bottom }, isHidden && styles.hidden]}
    >
      {onBack ? (
        <UnderLineTextButton title={t('Reviews.WriteReview.Back')} onPress={onBack} />
      ) : (
        <View />
      )}
      <ScaleButton
        accessibilityLabel={text}
        aria-busy={isLoading}
        disabled={isDisabled}
        onPress={onNext}
        containerStyle={[styles.next, isDisabled && styles.inactive]}
      >
        {isLoading ? (
          <LoadingDots loading color={colors.shade_1} dotSize={8} />
        ) : (
          <Title4 style={styles.label}>{text}</Title4>
        )}
      </ScaleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 28,
  },
  hidden: { opacity: 0 },
  next: {
    flexShrink: 1,
    minHeight: 56,
    minWidth: 120,
    paddingHorizontal: 32,
    borderRadius: 28,
    backgroundColor: colors.shade_2,
  },
  inactive: { backgroundColor: colors.neutral_3 },
  label: { color: colors.shade_1, textAlign: 'center' },
});
