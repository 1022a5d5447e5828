import { TAB_BAR_BOTTOM_OFFSET } from '#/app/routes';

import { ImportLinkSnackbar } from './ImportLinkSnackbar';
import { useImportLinkSnackbar } from './useImportLinkSnackbar';

export function ClipboardLink({ isHomeFocused }: { isHomeFocused: boolean }) {
  const snackbar = useImportLinkSnackbar(isHomeFocused);
  return <ImportLinkSnackbar {...snackbar} bottomOffset={TAB_BAR_BOTTOM_OFFSET + 16} />;
}
