import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { StyledLine } from '#/ui/layout';
import { FITTING_LINE, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export function ReviewsShowMoreFooter({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.footer}>
      <StyledLine backgroundColor={colors.neutral_2} />
      <ScaleButton scaleAmount={0.97} onPress={onPress} containerStyle={styles.button}>
        <Title5 {...FITTING_LINE}>{t('Reviews.ShowMore')}</Title5>
      </ScaleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 16, paddingTop: 16 },
  button: { width: '100%', minHeight: 48, borderRadius: 12, backgroundColor: colors.shade_6 },
});
