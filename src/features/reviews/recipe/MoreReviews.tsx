import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { StyledLine } from '#/ui/layout';
import { LoadingWheel } from '#/ui/loading/LoadingWheel';
import { Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = { isLoadingMore: boolean; hasFailed: boolean; loadMore: () => unknown };

export function MoreReviews({ isLoadingMore, hasFailed, loadMore }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.footer}>
      <StyledLine backgroundColor={colors.neutral_2} />
      <ScaleButton
        accessibilityLabel={t('Reviews.ShowMore')}
        aria-busy={isLoadingMore}
        disabled={isLoadingMore}
        scaleAmount={0.97}
        onPress={() => void loadMore()}
        containerStyle={styles.button}
      >
        {isLoadingMore ? (
          <LoadingWheel />
        ) : (
          <Title5 style={styles.label}>{t('Reviews.ShowMore')}</Title5>
        )}
      </ScaleButton>
      {hasFailed && <Subtitle4 style={styles.failure}>{t('Reviews.LoadMoreError')}</Subtitle4>}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { marginTop: 12 },
  button: {
    width: '100%',
    minHeight: 48,
    marginTop: 16,
    borderRadius: 12,
    backgroundColor: colors.shade_6,
  },
  label: { textAlign: 'center' },
  failure: { marginTop: 8, textAlign: 'center', color: colors.error },
});
