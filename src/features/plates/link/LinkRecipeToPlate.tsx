/*
 * Puts the recipe picker into a modal layer, where going back does the same as the picker's own
 * close.
 */
import { useTranslation } from '#/i18n';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';

import { type LinkRecipeProps, LinkRecipeToPlateInner } from './LinkRecipeToPlateInner';

type Props = LinkRecipeProps & { visible: boolean };

/** The recipe picker over whatever shows it. Each showing starts afresh. */
export function LinkRecipeToPlate({ visible, ...picker }: Props) {
  const { t } = useTranslation();
  // This unmounts the picker, and with it the lock that a pick sets against a second tap.
  if (!visible) return null;
  return (
    <ModalLayer isLikeScreen label={t('LinkRecipeToPlate.Title')} onBack={picker.onClose}>
      <LinkRecipeToPlateInner {...picker} />
    </ModalLayer>
  );
}
