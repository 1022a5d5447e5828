/*
 * Renders two equally wide pills, one leading to the screen for adding recipes, the other sharing
 * the folder's link. Both are built by one local helper, so they differ only in icon, text and
 * press handler. No permission is checked here, so the caller decides who gets to see them.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import type { RecipeFolder } from '#/core/folders/records';
import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { FITTING_LABEL, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useShareFolderLink } from '../members/useShareFolderLink';

const { colors, shadows } = mainTheme;

/** For those who may change the folder. */
export function FolderActionButtons({ folder }: { folder: RecipeFolder }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const shareLink = useShareFolderLink(folder);

  // Called as a plain function while rendering, so a pill has no state of its own. The font scale
  // stands after the spread, so 0.65 wins over a value that FITTING_LABEL might bring.
  const pill = (icon: IconName, text: string, onPress: () => void) => (
    <ScaleButton scaleAmount={0.95} containerStyle={styles.pill} onPress={onPress}>
      <Icon name={icon} size={24} />
      <Title5 {...FITTING_LABEL} minimumFontScale={0.65} style={styles.text}>
        {text}
      </Title5>
    </ScaleButton>
  );

  return (
    <View style={styles.row}>
      {pill('PlusSmall', t('FolderPresenter.ActionButtons.AddRecipes'), () =>
        navigation.navigate(SCREENS.FOLDER.ADD_RECIPE_TO_FOLDER),
      )}
      {pill('Share', t('FolderPresenter.ActionButtons.Share'), shareLink)}
    </View>
  );
}

/**
 * The equal flex splits what padding and gap leave: a row 390 wide gives 390 - 36 - 16 = 338, so
 * 169 for each pill.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 18,
    paddingBottom: 24,
  },
  pill: {
    ...shadows.containerLight,
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  text: { flexShrink: 1, textAlign: 'center' },
});
