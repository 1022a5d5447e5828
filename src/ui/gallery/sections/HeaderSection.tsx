import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { CustomBackButton } from '#/ui/headers/CustomBackButton';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { StackHeaderTitle } from '#/ui/headers/StackHeaderTitle';

import { Specimen } from '../Specimen';

const STACK_TITLE = 'Personal Info';
const share = <HeaderRoundIconButton name="Share" accessibilityLabel="Share" />;

export const HeaderSection = () => (
  <>
    <Specimen name="GoBackHeader" use="The header of a screen that draws its own." isWide>
      <GoBackHeader title="Default" />
      <GoBackHeader title="Transparent" type="transparent" rightButton={share} />
      <GoBackHeader title="Title left" type="title_left" isTitleLarge rightButton={share} />
      <GoBackHeader title="A title far too long for the header of any phone" />
    </Specimen>
    <Specimen name="StackHeaderTitle" use="The title in the header of a navigator.">
      <StackHeaderTitle>{STACK_TITLE}</StackHeaderTitle>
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
