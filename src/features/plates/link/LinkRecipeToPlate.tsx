import { ModalLayer } from '#/ui/dialogue/ModalLayer';

import { type LinkRecipeProps, LinkRecipeToPlateInner } from './LinkRecipeToPlateInner';

type Props = LinkRecipeProps & { visible: boolean };

/** The recipe picker over whatever shows it. Each showing starts afresh. */
export const LinkRecipeToPlate = ({ visible, ...picker }: Props) =>
  visible ? (
    <ModalLayer onBack={picker.onClose}>
      <LinkRecipeToPlateInner {...picker} />
    </ModalLayer>
  ) : null;
