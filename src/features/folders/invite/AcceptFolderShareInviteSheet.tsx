/*
 * Presents an invitation to a folder by filling the general invitation sheet with folder texts. It
 * keeps no state: data and handlers come in as props.
 */
import { AcceptInviteSheet, Invitation } from '#/features/sharing';
import { useTranslation } from '#/i18n';

import { type FolderShareInviteData, INVITE_SHEET } from './folderInvitation';

const TEXTS = 'FolderPresenter.ShareInvite';
const KEYS = {
  errorTitle: `${TEXTS}.errorTitle`,
  dismiss: `${TEXTS}.dismiss`,
  processing: `${TEXTS}.processing`,
  pleaseWait: `${TEXTS}.pleaseWait`,
} as const;

type Props = FolderShareInviteData & { onAcceptPress: () => void; onDismiss: () => void };

/**
 * What isn't named here, such as the processing flag, the error and the dismissal, goes straight
 * to the general sheet.
 */
export function AcceptFolderShareInviteSheet({
  isAlreadyFriends,
  inviterName,
  folderName,
  onAcceptPress,
  ...sheet
}: Props) {
  const { t } = useTranslation();
  // Without an inviter's name that line gets no text. The note about becoming friends also appears
  // when the friendship is unknown.
  return (
    <AcceptInviteSheet {...sheet} sheetName={INVITE_SHEET} keys={KEYS}>
      <Invitation
        title={t(`${TEXTS}.title`)}
        name={folderName}
        invitedBy={inviterName && t(`${TEXTS}.invitedBy`, { inviterName })}
        note={isAlreadyFriends ? undefined : t(`${TEXTS}.autoFriendNote`)}
        buttonText={t(`${TEXTS}.acceptButton`)}
        onPress={onAcceptPress}
      />
    </AcceptInviteSheet>
  );
}
