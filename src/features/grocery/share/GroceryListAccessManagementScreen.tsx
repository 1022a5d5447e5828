/*
 * Shows the collaborators of the opened list and lets their roles be changed or their access be
 * removed. The collaborator details are worked out from the list's members and permissions, then
 * go to the shared list component together with the owner's id and the current user's role. Both
 * actions are sent with the list's id.
 */
import { removeCollaborator, roleInList, updateCollaboratorRole } from '#/core/grocery/members';
import { useAuth } from '#/features/accounts';
import { CollaboratorsList, ownerFirst, useCollaboratorDetails } from '#/features/sharing';
import { SafeAreaContainerView } from '#/ui/layout';

import { useOpenedList } from '../activeList/useOpenedList';

/** The members of the active list. A change shows through the live list, as on everybody's phone. */
export function GroceryListAccessManagementScreen() {
  const userId = useAuth().user?.uid;
  const { list } = useOpenedList();
  // Hooks must run on each render, so empty values are passed until there is a list; nothing is
  // drawn in that time.
  const { collaboratorDetails } = useCollaboratorDetails(
    list?.collaborators ?? [],
    list?.permissions ?? {},
  );

  return (
    <SafeAreaContainerView omitTopPadding>
      {list && (
        <CollaboratorsList
          collaboratorDetails={collaboratorDetails}
          sortedTeamMembers={ownerFirst(collaboratorDetails, list.owner_uid)}
          ownerId={list.owner_uid}
          currentUserId={userId}
          currentUserRole={roleInList(list, userId)}
          onRolePress={(collaboratorId, newRole) =>
            updateCollaboratorRole({ listId: list.uid, collaboratorId, newRole })
          }
          onRemoveUser={({ uid }) => removeCollaborator(list.uid, uid)}
        />
      )}
    </SafeAreaContainerView>
  );
}
