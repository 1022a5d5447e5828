import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { CustomBackButton } from '#/ui/headers/CustomBackButton';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';

import { Specimen } from '../Specimen';

const share = <HeaderRoundIconButton name="Share" accessibilityLabel="Share" />;

export const HeaderSection = () => (
  <>
    <Specimen name="GoBackHeader" use="The header of a screen that draws its own." isWide>
      <GoBackHeader title="Default" />
      <GoBackHeader title="Transparent" type="transparent" rightButton={share} />
      <GoBackHeader title="Title left" type="title_left" isTitleLarge rightButton={share} />
    </Specimen>
    <Specimen name="HeaderRoundIconButton" use="Actions in a header or over a picture.">
      <HeaderRoundIconButton name="MoreMiddle" accessibilityLabel="More" />
      <HeaderRoundIconButton name="Share" accessibilityLabel="Share" size={48} />
      <HeaderRoundIconButton name="Share" accessibilityLabel="Share" isLoading />
    </Specimen>
    <Specimen name="CustomBackButton, CloseIconButton" use="Go back, and close a modal screen.">
      <CustomBackButton />
      <CloseIconButton />
      <CloseIconButton isLoading />
    </Specimen>
  </>
);
