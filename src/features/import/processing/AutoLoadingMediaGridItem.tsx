import { useTranslation } from '#/i18n';

import { LoadingMediaGridItem, type LoadingMediaGridItemProps } from './LoadingMediaGridItem';
import { useIsStuck } from './useIsStuck';
import { useSimulatedProgress } from './useSimulatedProgress';

type Props = Omit<
  LoadingMediaGridItemProps,
  'progress' | 'showProgressPercentage' | 'isStuckProcessing' | 'processingText'
> & {
  processingText?: string;
  /** The import waits behind another one. */
  isQueued?: boolean;
  /** When the kitchen entry was created. */
  createdAt?: string;
};

/** An import that the back end is still working on, in its place among the recipes of the kitchen. */
export function AutoLoadingMediaGridItem({
  processingText,
  isQueued = false,
  createdAt,
  ...card
}: Props) {
  const { t } = useTranslation();
  return (
    <LoadingMediaGridItem
      {...card}
      processingText={processingText ?? t('RecipeProcessing.processing')}
      progress={useSimulatedProgress(createdAt, isQueued)}
      showProgressPercentage={!isQueued}
      isStuckProcessing={useIsStuck(createdAt)}
    />
  );
}
