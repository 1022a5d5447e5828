/*
 * Shows the parts that make up screen headers: whole headers, a navigator title, a tab bar, round
 * icon buttons, and the back and close buttons. All of it is fixed markup except the tab bar,
 * which Tabs wraps because the active tab has to be remembered between taps.
 */
import { useState } from 'react';

import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { CustomBackButton } from '#/ui/headers/CustomBackButton';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { StackHeaderTitle } from '#/ui/headers/StackHeaderTitle';
import { UnderlineTabBar } from '#/ui/headers/UnderlineTabBar';

import { Specimen } from '../Specimen';

const STACK_TITLE = 'Personal Info';
/**
 * Key and label are the same text, so the first entry is { key: 'Following', label: 'Following' }.
 */
const TABS = ['Following', 'Followers'].map((label) => ({ key: label, label }));
/**
 * One element used in two headers. That works because a React element is only a description: each
 * place it is rendered gets its own instance.
 */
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
    <Specimen name="UnderlineTabBar" use="A few lists on one screen." isWide>
      <Tabs />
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

function Tabs() {
  // Holds a tab's key and must start as one that occurs in TABS, or no tab would match at first.
  const [active, setActive] = useState('Following');
  return <UnderlineTabBar tabs={TABS} activeKey={active} onChange={setActive} />;
}
