/*
 * Shows a bottom sheet with two rows of tiles, `APP_TILES` above the line and `SOURCE_TILES` below
 * it. `tiles` draws both rows, and a press on a tile goes to `open`, which reads the tile's
 * `opens` to choose the screen. `useNamedSheet` supplies the props that drive the sheet and the
 * `close` that the header button and `open` share.
 */
import { StyleSheet, View } from 'react-native';

import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { helpPages } from '#/core/helpPages';
import { useTranslation } from '#/i18n';
import { StyledLine } from '#/ui/layout';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { Title5 } from '#/ui/text';
import { APP_TILES, type EducationTile, SOURCE_TILES } from './educationTiles';
import { TileButton } from './TileButton';

/** Shows how recipes get into the app, from wherever they are. */
export function TavoEducationSheet() {
  const { t } = useTranslation();
  const { close, frame } = useNamedSheet('TAVO_EDUCATION_SHEET');

  // Closes the sheet before it navigates. The key in `opens` picks the way: `{ guide: 'Instagram'
  // }` goes to the import guide with that option selected, while `{ page: 'importing' }` skips the
  // branch and loads `helpPages.importing` in the web view.
  function open({ opens }: EducationTile) {
    close();
    if ('guide' in opens) {
      navigate(SCREENS.APP.HOW_TO_IMPORT_RECIPES, { selectedOption: opens.guide });
      return;
    }
    navigate(SCREENS.SETTINGS.TAVO_WEB_VIEW, {
      url: helpPages[opens.page],
      headerTitle: t('Settings.Support.Support.title'),
    });
  }

  // The title doubles as the React key, so it must be unique within a row.
  const tiles = (items: readonly EducationTile[]) => (
    <View style={styles.tiles}>
      {items.map((item) => (
        <TileButton key={item.title} item={item} onPress={() => open(item)} />
      ))}
    </View>
  );

  return (
    <CommonBottomSheet {...frame}>
      <BottomSheetHeader title={t('WelcomeToTavo.Title')} onPressLeft={close} />
      <View style={styles.body}>
        {tiles(APP_TILES)}
        <View style={styles.line}>
          <StyledLine />
        </View>
        <Title5 accessibilityRole="header" style={styles.title}>
          {t('WelcomeToTavo.ImportRecipesFrom')}
        </Title5>
        {tiles(SOURCE_TILES)}
      </View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: 24, paddingHorizontal: 18, paddingBottom: 24 },
  tiles: { flexDirection: 'row', gap: 8 },
  line: { marginTop: 36, marginBottom: 18 },
  title: { marginBottom: 16, textAlign: 'center' },
});
