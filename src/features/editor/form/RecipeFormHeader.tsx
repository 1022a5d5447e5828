import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '#/i18n';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { DynamicAsyncButton } from '#/ui/loading/DynamicAsyncButton';
import type { AsyncButtonStatus } from '#/ui/loading/useOutcomeMark';
import { FITTING_LINE, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = { onNext: () => void; onCancel: () => void; createButtonState: AsyncButtonStatus };

export function RecipeFormHeader({ onNext, onCancel, createButtonState }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { paddingTop: top + 12 }]}>
      <HeaderRoundIconButton
        name="CloseX"
        iconSize={15}
        borderColor={colors.neutral_3}
        onPress={onCancel}
      />
      <Title2
        accessibilityRole="header"
        {...FITTING_LINE}
        minimumFontScale={0.6}
        style={styles.title}
      >
        {t('CreateRecipe.title')}
      </Title2>
      <DynamicAsyncButton
        status={createButtonState}
        text={t('CreateRecipe.header.Next')}
        onPress={onNext}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral_2,
  },
  title: { flex: 1 },
});
