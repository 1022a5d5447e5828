/*
 * Puts a recipe's name and full description into a scrolling bottom sheet, with the name marked as
 * a header for assistive technology.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetScrollView } from '#/ui/sheets/SheetScroll';
import { Body2, Title1 } from '#/ui/text';

import { ReadingSheet } from './ReadingSheet';

/** The whole description, of which the header shows two lines. */
export function RecipePreviewDescription({
  name,
  description,
}: {
  name: string;
  description: string;
}) {
  // Added to the padding so the last line can scroll clear of the screen's bottom edge: an inset
  // of 34 gives 58.
  const { bottom } = useSafeAreaInsets();
  return (
    <ReadingSheet name="RECIPE_PREVIEW_DESCRIPTION">
      <SheetScrollView contentContainerStyle={{ ...styles.text, paddingBottom: bottom + 24 }}>
        <Title1 accessibilityRole="header">{name}</Title1>
        <Body2>{description}</Body2>
      </SheetScrollView>
    </ReadingSheet>
  );
}

const styles = StyleSheet.create({
  text: { gap: 24, paddingTop: 24, paddingHorizontal: 24 },
});
