/*
 * Puts a card on the list screen that offers two ways to share: choosing friends in a sheet, or
 * sending a link through the device's share dialogue.
 */
import { StyleSheet, View } from 'react-native';

import { roleInList } from '#/core/grocery/members';
import type { GroceryList } from '#/core/grocery/records';
import { ShareCard } from '#/features/sharing';
import { useTranslation } from '#/i18n';

import { openSheet } from '../openSheet';
import { handleShareList } from './shareActions';

export function ListShareCard({ list, userId }: { list: GroceryList; userId: string }) {
  const { t } = useTranslation();
  // A viewer gets no card at all. Only that role is excluded, so whatever else `roleInList`
  // returns lets the card through.
  if (roleInList(list, userId) === 'viewer') return null;
  return (
    <View style={styles.place}>
      <ShareCard
        title={t('GroceryListScreen.ShareCard.title')}
        subtitle={t('GroceryListScreen.ShareCard.subtitle')}
        shareCtaTitle={t('GroceryListScreen.ShareCard.shareCtaTitle')}
        onSharePress={() => openSheet('ADD_COLLABORATORS')}
        onLinkPress={() => handleShareList(list)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { paddingHorizontal: 18 } });
