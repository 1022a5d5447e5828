/*
 * Draws the recipe's notes as a collapsible card over one flat list. The rows come from the form
 * through `useRecipeField`, and `LineList` sends its edits back through `change`; `kind` supplies
 * what is particular to notes. No rule is passed for the field, so this card has no error to show.
 */
import { View } from 'react-native';
import { type Identified, newId } from '#/core/recipes/ids';
import type { RecipeNote } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { ExpandableCard } from '../cards/ExpandableCard';
import { useRecipeField } from '../form/useRecipeField';
import { LineList } from './LineList';
import type { LineKind } from './lineKind';
import { lineStyles } from './lineStyles';

export function RecipeNotesCard() {
  const { t } = useTranslation();
  const { value: notes, change } = useRecipeField('notes');

  // Has no body, which `Question` allows.
  const question = {
    title: t('EditNote.footer.DialogueModal.title'),
    confirm: t('EditNote.footer.DialogueModal.primaryButtonText'),
    cancel: t('EditNote.footer.DialogueModal.secondaryButtonText'),
  };
  const kind: LineKind<Identified<RecipeNote>> = {
    placeholder: t('RecipeNotesCard.placeholder'),
    isMultiline: true,
    // A note may come without text; the input gets an empty string then.
    textOf: (row) => row.text ?? '',
    withText: (row, text) => ({ ...row, text }),
    create: (text) => ({ id: newId('note'), text }),
    // A note of spaces trims to nothing and gets no question, so it goes at once. A note with
    // words in it asks first.
    questionFor: ({ text }) => (text?.trim() ? question : undefined),
  };

  return (
    <ExpandableCard
      titleCollapsed={t('RecipeNotesCard.title')}
      titleExpanded={t('RecipeNotesCard.title')}
      titleInsightCollapsed={notes.length > 0 ? `${notes.length} notes` : ''}
      icon={<Icon name="Notes" size={24} />}
      bottomPadding={8}
      titleMarginBottomExpanded={20}
    >
      <View style={lineStyles.sheet}>
        <LineList kind={kind} rows={notes} change={change} hasLastLine={false} />
      </View>
    </ExpandableCard>
  );
}
