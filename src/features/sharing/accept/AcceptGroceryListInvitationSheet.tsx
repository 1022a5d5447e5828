/*
 * Fills the common invitation sheet with a grocery list's picture, texts and button. Its owner
 * holds the state and passes it in as props. `AcceptInviteSheet` puts an error before progress and
 * progress before its children, so the content built here shows only while neither is set.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { shareDemoImage } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

import { AcceptInviteSheet } from './AcceptInviteSheet';
import { Invitation } from './Invitation';

const SHEET = 'ACCEPT_GROCERY_LIST_INVITE_SHEET';
/**
 * Prefix of the keys for somebody who is not a member yet: `${TEXTS}.title` becomes
 * 'GroceryListScreen.youHaveBeenInvitedTo.title'. Members get keys from outside this group.
 */
const TEXTS = 'GroceryListScreen.youHaveBeenInvitedTo';
const KEYS = {
  errorTitle: 'GroceryListScreen.invitationError.title',
  dismiss: 'GroceryListScreen.dismiss',
  processing: 'GroceryListScreen.processingInvitation',
  pleaseWait: 'GroceryListScreen.pleaseWait',
} as const;

type Props = {
  isAlreadyCollaborator: boolean;
  inviterName?: string;
  listName?: string;
  isProcessing: boolean;
  error?: string;
  /** The sheet has closed by then. */
  onAcceptPress: () => void;
};

export function AcceptGroceryListInvitationSheet({
  isAlreadyCollaborator: isMember,
  inviterName,
  listName,
  isProcessing,
  error,
  onAcceptPress,
}: Props) {
  const { t } = useTranslation();
  const { close } = useNamedSheet(SHEET);
  return (
    <AcceptInviteSheet sheetName={SHEET} isProcessing={isProcessing} error={error} keys={KEYS}>
      <Image source={shareDemoImage} contentFit="cover" style={styles.picture} />
      <Invitation
        title={t(isMember ? 'GroceryListScreen.alreadyCollaborator' : `${TEXTS}.title`)}
        name={listName}
        invitedBy={inviterName && t(`${TEXTS}.invitedBy`, { inviterName })}
        note={isMember ? undefined : t(`${TEXTS}.autoFriendNote`)}
        buttonText={t(isMember ? 'GroceryListScreen.openGroceryList' : `${TEXTS}.buttonText`)}
        onPress={() => {
          // The order keeps the promise in `Props` that the sheet is closed before the owner acts.
          // Members and newcomers take this same path, so the owner has to tell them apart.
          close();
          onAcceptPress();
        }}
      />
    </AcceptInviteSheet>
  );
}

const styles = StyleSheet.create({ picture: { height: 256, marginBottom: 24 } });
