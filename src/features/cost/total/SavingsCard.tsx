/*
 * Shows the lifetime savings as one large button with a call to action, or grey shapes while they
 * load. A resolver turns the raw amount into a presentation of amount and text keys, and the card
 * translates and draws it. The press handler comes from the parent, so the card itself knows
 * nothing of navigation.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { type TextKey, useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { LifetimeSavings } from './LifetimeSavings';
import { SavingsFrame } from './SavingsFrame';

const { colors, gradients } = mainTheme;

/**
 * Holds translation keys rather than finished words, so it can be built outside React and still
 * follows the language at render.
 */
export type SavingsCardPresentation = {
  /**
   * Stays in US dollars; LifetimeSavings converts it when it draws.
   */
  amount_usd: number;
  subtitle_key: TextKey;
  cta_key: TextKey;
  press_target: 'total_savings';
};

/**
 * Pure and free of hooks: the same amount gives the same presentation. Only the amount varies, the
 * texts and the target are fixed.
 */
export const resolveRecipeCostSavingsCardPresentation = ({
  lifetime_savings_usd,
}: {
  lifetime_savings_usd: number;
}): SavingsCardPresentation => ({
  amount_usd: lifetime_savings_usd,
  subtitle_key: 'Settings.SavingsCard.AccumulatedSubtitle',
  cta_key: 'Settings.SavingsCard.SeeAllSavingsCta',
  press_target: 'total_savings',
});

/**
 * The presentation is required even while loading, though none of it is drawn then.
 */
type Props = { presentation: SavingsCardPresentation; onPress: () => void; isLoading?: boolean };

/** What the person has saved so far, and the way to where it comes from. */
export function SavingsCard({ presentation, onPress, isLoading = false }: Props) {
  const { t } = useTranslation();
  // While loading, the button is disabled and marked busy, so a press can't lead on before there
  // is an amount.
  return (
    <ScaleButton
      scaleAmount={0.97}
      disabled={isLoading}
      aria-busy={isLoading}
      onPress={onPress}
      containerStyle={styles.card}
    >
      <SavingsFrame>
        {isLoading ? (
          <>
            <Skeleton width={140} height={40} />
            <Skeleton width={80} height={18} />
            <Skeleton width={170} height={36} radius={18} />
          </>
        ) : (
          <>
            <LifetimeSavings amountUsd={presentation.amount_usd}>
              {t(presentation.subtitle_key)}
            </LifetimeSavings>
            <LinearGradient
              colors={gradients.primary}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 1 }}
              style={styles.pill}
            >
              <Title6 style={styles.callToAction}>{t(presentation.cta_key)}</Title6>
              <Icon name="ArrowRightCircleFill" size={20} color={colors.shade_1} />
            </LinearGradient>
          </>
        )}
      </SavingsFrame>
    </ScaleButton>
  );
}

/**
 * The pill's radius is half its least height of 36, which keeps the ends round on one line. The
 * last loading shape has the same 36 and 18.
 */
const styles = StyleSheet.create({
  card: { width: '100%' },
  pill: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    minHeight: 36,
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  callToAction: { flexShrink: 1, color: colors.shade_1 },
});
