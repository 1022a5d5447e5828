import type { ReactNode } from 'react';

import { TAB_BAR_BOTTOM_OFFSET } from '#/app/routes';

import { ImportLinkSnackbar } from './ImportLinkSnackbar';
import { useImportLinkSnackbar } from './useImportLinkSnackbar';

type Props = {
  isHomeFocused: boolean;
  /** How much lies between the tab bar and the card. */
  raisedBy: number;
  /** Makes room for the card. */
  children: ReactNode;
};

export function ClipboardLink({ isHomeFocused, raisedBy, children }: Props) {
  const snackbar = useImportLinkSnackbar(isHomeFocused);
  return (
    <>
      {!snackbar.isVisible && children}
      <ImportLinkSnackbar {...snackbar} bottomOffset={TAB_BAR_BOTTOM_OFFSET + 16 + raisedBy} />
    </>
  );
}
