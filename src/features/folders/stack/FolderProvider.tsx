import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';

import type { RouteParams } from '#/app/routes';
import { useAuth } from '#/features/accounts';

import { FolderDataProvider } from './FolderDataProvider';
import { FolderNavigationContext } from './folderContext';

/** Gives every screen of the folder stack the folder that the route names. */
export function FolderProvider({ children }: { children: ReactNode }) {
  const { params, key: routeKey } = useRoute<RouteProp<RouteParams, 'Folder'>>();
  const { folderId = '', initialScreen, shareInviteToken, deeplinkTimestamp } = params ?? {};
  const userId = useAuth().user?.uid;
  return (
    <FolderNavigationContext
      value={{ folderId, initialScreen, shareInviteToken, deeplinkTimestamp, routeKey }}
    >
      <FolderDataProvider folderId={folderId} currentUserId={userId}>
        {children}
      </FolderDataProvider>
    </FolderNavigationContext>
  );
}
