/*
 * Offers two ways to share a folder: one press opens the ADD_COLLABORATORS sheet through the
 * store, the other passes on an invitation link.
 */
import { View } from 'react-native';

import type { RecipeFolder } from '#/core/folders/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { ShareCard } from '#/features/sharing';
import { useTranslation } from '#/i18n';

import { useShareFolderLink } from './useShareFolderLink';

export function FolderShareCard({ folder }: { folder: RecipeFolder }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The link handler comes from a hook called within the JSX, so no condition or early return may
  // be put in front of it.
  return (
    <View style={{ paddingHorizontal: 18, paddingTop: 8 }}>
      <ShareCard
        title={t('FolderPresenter.ShareCard.title')}
        subtitle={t('FolderPresenter.ShareCard.subtitle')}
        shareCtaTitle={t('FolderPresenter.ShareCard.shareCtaTitle')}
        onSharePress={() => dispatch(setActiveSheet({ sheet: 'ADD_COLLABORATORS' }))}
        onLinkPress={useShareFolderLink(folder)}
      />
    </View>
  );
}
