/*
 * Shows menus in three forms: single action rows, a pop-up menu that opens from a button, and
 * grouped settings rows, followed by the dividers and the spacer used between such things. The
 * action rows do nothing when pressed. Only PopUp has state, since it must open and close.
 */
import { useState } from 'react';

import { ActionButton } from '#/ui/buttons/ActionButton';
import { StyledLine, StyledPadding, StyledVerticalLine } from '#/ui/layout';
import {
  ACTION_MENU_ITEM_HEIGHT,
  type ActionMenuItem,
  ActionMenuListItem,
} from '#/ui/menus/ActionMenuListItem';
import { ACTION_MENU_DEFAULT_SEPARATOR_HEIGHT, ActionMenuSheet } from '#/ui/menus/ActionMenuSheet';
import { SettingsMenuSection } from '#/ui/menus/SettingsMenuSection';
import { mainTheme } from '#/ui/theme';

import { Specimen } from '../Specimen';

/**
 * The settings rows are given dotted text keys, not finished text, and each shows another extra: a
 * review count, a trailing text, or the key of a bottom sheet.
 */
export const MenuSection = () => (
  <>
    <Specimen name="ActionMenuListItem" use="A row of an action menu inside a sheet." isWide>
      <ActionMenuListItem
        text="Share recipe"
        icon={{ name: 'Share', size: 24 }}
        onPress={() => {}}
      />
      <ActionMenuListItem text="Without an icon" onPress={() => {}} />
      <ActionMenuListItem
        text="Delete recipe"
        textColor={mainTheme.colors.error}
        icon={{ name: 'Trash', size: 24, fill: mainTheme.colors.error }}
        onPress={() => {}}
      />
    </Specimen>
    <Specimen name="ActionMenuSheet" use="The pop-up menu below a header button.">
      <PopUp />
    </Specimen>
    <Specimen name="SettingsMenuSection" use="Grouped rows that open screens and sheets." isWide>
      <SettingsMenuSection
        menuSections={[
          {
            sectionTitle: 'Settings.title',
            items: [
              { title: 'Settings.Account.YourReviews.title', iconName: 'Star', reviewCount: 12 },
              {
                title: 'Settings.Account.Privacy.title',
                iconName: 'LockCircle',
                trailingText: 'Settings.Account.Privacy.statusPrivate',
              },
              {
                title: 'Settings.Support.Support.title',
                iconName: 'MiniLogo',
                bottomSheetKey: 'CONTACT_US',
              },
            ],
          },
        ]}
      />
    </Specimen>
    <Specimen
      name="StyledLine, StyledVerticalLine, StyledPadding"
      use="Thin dividers, and space that scales."
      isWide
    >
      <StyledLine />
      <StyledPadding height={12} />
      <StyledVerticalLine height={24} />
    </Specimen>
  </>
);

/**
 * The button only sets a flag; the sheet is rendered all the time and follows it through visible.
 */
function PopUp() {
  const [isOpen, setIsOpen] = useState(false);
  // Shared by both options and by onDismiss, so choosing an option closes the menu just as
  // dismissing it does.
  const close = () => setIsOpen(false);
  const options: ActionMenuItem[] = [
    { text: 'Edit', icon: { name: 'Edit', size: 24 }, onPress: close },
    { text: 'Share', icon: { name: 'Share', size: 24 }, onPress: close },
  ];
  // The sheet is told its height beforehand, so it is computed from the number of options: two
  // options make twice the row height plus twice the separator height. An option added to the list
  // makes the menu taller by itself.
  const rowHeight = ACTION_MENU_ITEM_HEIGHT + ACTION_MENU_DEFAULT_SEPARATOR_HEIGHT;
  return (
    <>
      <ActionButton type="action_pill_1" title="Open the menu" onPress={() => setIsOpen(true)} />
      <ActionMenuSheet
        menuOptions={options}
        visible={isOpen}
        onDismiss={close}
        style={{ top: 80, right: 18 }}
        dimensions={{ width: 220, height: options.length * rowHeight }}
      />
    </>
  );
}
