/*
 * Lists the members under a count, and runs the changes a viewer can make to one of them. A press
 * on a row's button stores that member and opens the role sheet. From there a new role goes
 * straight to `change`, while a removal passes the confirmation dialogue first. The list is not
 * edited here: new roles and removals arrive through the props.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSending } from '#/core/async/useSending';
import type { CollaboratorRole } from '#/core/folders/records';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { rHeight, rWidth } from '#/ui/layout';
import { Title4 } from '#/ui/text';

import { CollaboratorPermissionItem } from './CollaboratorPermissionItem';
import { CollaboratorRoleSelectionModal } from './CollaboratorRoleSelectionModal';
import type { CollaboratorProfile, Viewpoint } from './collaborators';

const REMOVAL = 'GroceryListScreen.manageListAccess.removeCollaborator';

type Props = Viewpoint & {
  collaboratorDetails: readonly CollaboratorProfile[];
  /** The rows; see `ownerFirst`. */
  sortedTeamMembers: readonly CollaboratorProfile[];
  /** When one of these two throws or takes too long, the person is told. */
  onRolePress: (userId: string, role: CollaboratorRole) => Promise<unknown>;
  onRemoveUser: (member: CollaboratorProfile) => Promise<unknown>;
};

/** The members of a folder or list. The owner and admins change roles and remove people here. */
export function CollaboratorsList({
  collaboratorDetails,
  sortedTeamMembers,
  onRolePress,
  onRemoveUser,
  ...viewpoint
}: Props) {
  const { t } = useTranslation();
  // Stays after the sheet has closed, which shows the member while it slides away.
  const [selected, setSelected] = useState<CollaboratorProfile>();
  const [isSheetShown, setIsSheetShown] = useState(false);
  // The sheet's own flag stays set while this is true, so declining the removal leads back to the
  // sheet.
  const [isAskingToRemove, setIsAskingToRemove] = useState(false);
  const { send, isSending } = useSending();

  // The work arrives as a function, which leaves starting it to `send`. Both flags are cleared
  // only after the await, so dialogue and sheet stay up while the change is under way. A role
  // change clears the dialogue's flag too, which is harmless as it was not set.
  async function change(work: () => Promise<unknown>) {
    await send(work);
    setIsAskingToRemove(false);
    setIsSheetShown(false);
  }

  // Counts `collaboratorDetails`, while the rows come from `sortedTeamMembers`; both must hold the
  // same people for the number to fit.
  const count = t('GroceryListScreen.manageListAccess.people', {
    count: collaboratorDetails.length,
  });
  // The sheet looks the selected member up again by uid, so a role changed since the press is
  // shown. After a removal the lookup finds nothing, and the stored copy keeps the sheet drawn
  // while it closes.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Title4 accessibilityRole="header">{count}</Title4>
        <View role="list" style={styles.rows}>
          {sortedTeamMembers.map((member) => (
            <CollaboratorPermissionItem
              key={member.uid}
              {...viewpoint}
              collaborator={member}
              onSelectCollaborator={() => {
                setSelected(member);
                setIsSheetShown(true);
              }}
            />
          ))}
        </View>
      </ScrollView>
      {selected && (
        <>
          <CollaboratorRoleSelectionModal
            showRoleModal={isSheetShown}
            setShowRoleModal={setIsSheetShown}
            selectedUser={collaboratorDetails.find(({ uid }) => uid === selected.uid) ?? selected}
            handleRoleChange={(userId, role) => change(() => onRolePress(userId, role))}
            setShowRemoveConfirmation={setIsAskingToRemove}
          />
          <DialogueModal
            visible={isAskingToRemove}
            title={t(`${REMOVAL}.title`)}
            body={`${selected.username || t('Common.Unknown')} ${t(`${REMOVAL}.body`).trimStart()}`}
            primaryButtonText={t(`${REMOVAL}.primaryButtonText`)}
            primaryButtonIsLoading={isSending}
            primaryButtonAction={() => change(() => onRemoveUser(selected))}
            secondaryButtonText={t(`${REMOVAL}.secondaryButtonText`)}
            secondaryButtonAction={() => setIsAskingToRemove(false)}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 18, paddingBottom: 48, paddingHorizontal: rWidth(18) },
  rows: { gap: rHeight(12) },
});
