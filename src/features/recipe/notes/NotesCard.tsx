/*
 * Lists a recipe's notes in shortened form under a title that opens the sheet with the full text.
 * The rows get no press handlers, so only the title reacts to a tap.
 */
import { Pressable, StyleSheet } from 'react-native';

import type { RecipeNote } from '#/core/recipes/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { Card } from '#/ui/layout/Card';
import { Title3 } from '#/ui/text';
import { NoteDisplayItem } from './NoteDisplayItem';

/** The beginnings of the notes; its title opens them whole. */
export function NotesCard({ notes }: { notes: RecipeNote[] }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // One note with text is enough for the card to appear; an empty list or only empty texts draw
  // nothing. The check follows the hooks, which must run on each render.
  if (!notes.some(({ text }) => text)) return null;
  return (
    <Card>
      <Pressable
        accessibilityRole="button"
        onPress={() => dispatch(setActiveSheet({ sheet: 'RECIPE_PREVIEW_NOTE' }))}
        style={styles.title}
      >
        <Title3>{t('RecipePreview.Notes')}</Title3>
        <Icon name="ChevronRight" size={24} />
      </Pressable>
      {notes.map((note, index) => (
        <NoteDisplayItem key={note.id ?? index} note={note} number={index + 1} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
