/*
 * A bottom sheet that previews a recipe as text, lets sections be switched on and off, and offers
 * the text for copying or the recipe as a PDF. The set of chosen sections is the state behind the
 * switches, and the text is worked out from it on each render, so preview and copy button hold the
 * same string. The PDF takes another way: it is built from the recipe itself, with the same scale
 * and measurement system but without regard to the chosen sections.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { eventBus } from '#/app/events';
import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { sharePdf } from '#/platform/media/pdf';
import { TextButton } from '#/ui/buttons/TextButton';
import { SwitchInput } from '#/ui/inputs/SwitchInput';
import { EXTRA_PADDING_BOTTOM, StyledLine } from '#/ui/layout';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { SheetScrollView } from '#/ui/sheets/SheetScroll';
import { useBottomSheetVisibility } from '#/ui/sheets/useBottomSheetVisibility';
import { Body4, Subtitle3, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useRecipeContext } from '../screen/RecipeContext';
import { CopyButton } from './CopyButton';
import { getRecipeExportHtml } from './recipeHtml';
import { getRecipeText, SECTIONS, type Section } from './recipeText';

const { colors, shadows } = mainTheme;
/**
 * The order of the keys in SECTIONS is the order of the switches and of the sections handed to
 * getRecipeText.
 */
const ALL = Object.keys(SECTIONS) as Section[];
const logger = createLogger({ screen: 'ExportMarkdownBottomSheet' });

/** The recipe as text to copy, in the sections that are wanted, and as a PDF. */
export function ExportMarkdownBottomSheet({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const shownAs = useRecipeContext();
  const { isVisible, setVisible } = useBottomSheetVisibility('EXPORT_MARKDOWN');
  const [chosen, setChosen] = useState<ReadonlySet<Section>>(new Set(ALL));
  const [isExporting, setIsExporting] = useState(false);
  // Serves the Cancel button, the backdrop, dismissal and a finished export alike. It resets the
  // exporting state too, as the component keeps its state while the sheet is hidden.
  const close = () => {
    setIsExporting(false);
    setVisible(false);
  };
  // Filters ALL instead of spreading the set, because a section switched off and on again moves to
  // the end of the set, while the text should keep its order.
  const text = getRecipeText(
    recipe,
    ALL.filter((section) => chosen.has(section)),
    shownAs,
    t,
  );

  function toggle(section: Section) {
    // React compares state by identity, so the change goes into a copy; altering the set in place
    // would not cause a render.
    const next = new Set(chosen);
    // delete returns false if the section wasn't there, so one call both removes it and tells
    // whether it has to be added.
    if (!next.delete(section)) next.add(section);
    setChosen(next);
  }

  async function exportPdf() {
    // An empty text stops the export as well, although the page isn't made from that text.
    if (!text) return;
    // While this is true the header shows a button without onPress, so a second export can't be
    // started from it.
    setIsExporting(true);
    const recipeName = recipe.name || 'Recipe';
    // Each sign other than an unaccented Latin letter or a digit becomes its own underscore: "Mac
    // & Cheese" gives "Mac___Cheese.pdf".
    const fileName = `${(recipe.name || 'recipe').replace(/[^A-Za-z0-9]/g, '_')}.pdf`;
    try {
      await sharePdf({
        html: await getRecipeExportHtml(recipe, shownAs),
        fileName,
        title: t('ExportMarkdownBottomSheet.ShareRecipeAsPDF', { recipeName }),
      });
      // Reached only once sharing has resolved; after an error the sheet stays open for another
      // try.
      close();
    } catch (error) {
      logger.error('Error exporting PDF:', { error });
      eventBus.publish('SHOW_ALERT', {
        message: t('ExportMarkdownBottomSheet.ExportError'),
        iconName: 'CheckCircle',
      });
    }
    // Needed after a failure, where close was not called, to bring the Export button back.
    setIsExporting(false);
  }

  return (
    <CommonBottomSheet
      isVisible={isVisible}
      onDismiss={close}
      onPressBackdrop={close}
      shouldShowIndicator
      hasScrollableContent
      snapPoints={['75%']}
      header={
        <View style={styles.header}>
          <TextButton title="Cancel" fontName="Subtitle_2" onPress={close} />
          {isExporting ? (
            <TextButton title={t('ExportMarkdownBottomSheet.Exporting')} fontName="Subtitle_2" />
          ) : (
            <TextButton
              title={t('ExportMarkdownBottomSheet.Export')}
              fontName="Subtitle_2"
              onPress={exportPdf}
            />
          )}
        </View>
      }
    >
      <SheetScrollView contentContainerStyle={styles.body}>
        <View style={styles.title}>
          <Title3 accessibilityRole="header">{t('ExportMarkdownBottomSheet.Preview')}</Title3>
          <CopyButton text={text} />
        </View>
        <View style={styles.preview}>
          <ScrollView nestedScrollEnabled contentContainerStyle={styles.text}>
            <Body4>{text}</Body4>
          </ScrollView>
        </View>
        <Title3 accessibilityRole="header" style={styles.choice}>
          {t('ExportMarkdownBottomSheet.SelectSectionsToInclude')}
        </Title3>
        {ALL.map((section, index) => (
          <View key={section}>
            {index > 0 && <StyledLine />}
            <View style={styles.row}>
              <Subtitle3 style={styles.name}>{t(SECTIONS[section])}</Subtitle3>
              <SwitchInput
                accessibilityLabel={t(SECTIONS[section])}
                value={chosen.has(section)}
                onValueChange={() => toggle(section)}
              />
            </View>
          </View>
        ))}
      </SheetScrollView>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: colors.neutral_3,
  },
  body: { padding: 18, paddingBottom: EXTRA_PADDING_BOTTOM },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  preview: {
    height: 392,
    marginTop: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
  text: { padding: 16 },
  choice: { marginTop: 36, marginBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
  },
  name: { color: colors.text },
});
