/*
 * Draws the recipe's ingredient groups as a collapsible card and keeps them in the form.
 * `useRecipeField` hands out the current sections, the function that edits them and a ref for the
 * input; `SectionList` does the editing, and `kind` tells it how to read, change and create one
 * ingredient row. The rule that at least one row is needed is given to the form and applied again
 * here, where the card decides whether to show the message.
 */
import { useState } from 'react';
import { useFormState } from 'react-hook-form';
import { newId } from '#/core/recipes/ids';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { ExpandableCard } from '../cards/ExpandableCard';
import { countRows, type IngredientLine } from '../form/sections';
import { useRecipeField } from '../form/useRecipeField';
import type { LineKind } from './lineKind';
import { SectionList } from './SectionList';

export function RecipeIngredientCard() {
  const { t } = useTranslation();
  const { submitCount } = useFormState();
  const required = t('RecipeIngredientsCard.rules.Required');
  // Titles don't count: a list of named but empty sections is still refused, since the rule looks
  // at rows.
  const { value, change, inputRef } = useRecipeField('ingredientGroups', (sections) =>
    countRows(sections) > 0 ? undefined : required,
  );
  // With no rows, `refusals` follows the submit count, so it grows with each further attempt; one
  // row brings it back to 0.
  const count = countRows(value);
  // Nobody is reproached with a list that they are only beginning.
  const [hadRows, setHadRows] = useState(count > 0);
  // Set while rendering, so React renders again with the new state before it goes on to the
  // children. The `!hadRows` check ends that loop. Nothing sets it back to false, so deleting the
  // last row shows the error even before a submit.
  if (count > 0 && !hadRows) setHadRows(true);

  const kind: LineKind<IngredientLine> = {
    placeholder: t('RecipeIngredientsCard.ingredientPlaceholder'),
    textOf: (row) => row.user_input,
    // The spread keeps the id and whatever else the row carries; a new id here would make the list
    // take it for another row.
    withText: (row, user_input) => ({ ...row, user_input }),
    create: (user_input) => ({ id: newId('ingredient'), user_input }),
  };

  return (
    <ExpandableCard
      titleCollapsed={t('RecipeIngredientsCard.title')}
      titleExpanded={t('RecipeIngredientsCard.title')}
      titleInsightCollapsed={t('RecipeIngredientsCard.ingredientCount', { count })}
      icon={<Icon name="ListBulletRectanglePortrait" size={24} />}
      bottomPadding={24}
      titleMarginBottomExpanded={20}
      refusals={count === 0 ? submitCount : 0}
    >
      <SectionList
        kind={kind}
        sections={value}
        change={change}
        inputRef={inputRef}
        titlePlaceholder={t('RecipeIngredientsCard.sectionPlaceholder')}
        error={count === 0 && (hadRows || submitCount > 0) ? required : undefined}
        question={{
          title: t('RecipeIngredientsCard.dialogueModal.title'),
          body: t('RecipeIngredientsCard.dialogueModal.body'),
          confirm: t('RecipeIngredientsCard.dialogueModal.primaryButtonText'),
          cancel: t('RecipeIngredientsCard.dialogueModal.secondaryButtonText'),
        }}
      />
    </ExpandableCard>
  );
}
