import { type Identified, newId } from '#/core/recipes/ids';
import type { Direction } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { ExpandableCard } from '../cards/ExpandableCard';
import { countRows } from '../form/sections';
import { useRecipeField } from '../form/useRecipeField';
import type { LineKind } from './lineKind';
import { SectionList } from './SectionList';

const summaryOf = (count: number) =>
  count === 0 ? '' : `${count} ${count === 1 ? 'direction' : 'directions'}`;

export function RecipeDirectionsCard() {
  const { t } = useTranslation();
  const { value, change } = useRecipeField('directionGroups');
  const cancel = t('RecipeDirectionsCard.sectionDialogueModal.secondaryButtonText');

  const kind: LineKind<Identified<Direction>> = {
    placeholder: t('RecipeDirectionsCard.directionPlaceholder'),
    isMultiline: true,
    textOf: (row) => row.text ?? '',
    withText: (row, text) => ({ ...row, text }),
    create: (text) => ({
      id: newId('direction'),
      text,
      media: null,
      ingredients: [],
      length: null,
    }),
    questionFor: () => ({
      title: t('RecipeDirectionsCard.directionDialogueModal.title'),
      body: t('RecipeDirectionsCard.directionDialogueModal.body'),
      confirm: t('RecipeDirectionsCard.directionDialogueModal.primaryButtonText'),
      cancel,
    }),
  };

  return (
    <ExpandableCard
      titleCollapsed={t('RecipeDirectionsCard.title')}
      titleExpanded={t('RecipeDirectionsCard.title')}
      titleInsightCollapsed={summaryOf(countRows(value))}
      icon={<Icon name="ListView" size={24} />}
      bottomPadding={24}
      titleMarginBottomExpanded={20}
    >
      <SectionList
        kind={kind}
        sections={value}
        change={change}
        titlePlaceholder={t('RecipeDirectionsCard.sectionPlaceholder')}
        question={{
          title: t('RecipeDirectionsCard.sectionDialogueModal.title'),
          body: t('RecipeDirectionsCard.sectionDialogueModal.body'),
          confirm: t('RecipeDirectionsCard.sectionDialogueModal.primaryButtonText'),
          cancel,
        }}
      />
    </ExpandableCard>
  );
}
