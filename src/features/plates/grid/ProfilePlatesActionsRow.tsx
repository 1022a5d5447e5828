/*
 * Lays out the buttons below a profile's plates, one for adding and one for seeing all, and leaves
 * out each that doesn't apply. What a press does is up to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';

import { ActionPill } from './ActionPill';

type Props = {
  isOwnProfile: boolean;
  onAddPlate?: () => void;
  onSeeAllPlates: () => void;
  showSeeAllPlates?: boolean;
};

export function ProfilePlatesActionsRow({
  isOwnProfile,
  onAddPlate,
  onSeeAllPlates,
  showSeeAllPlates = true,
}: Props) {
  const { t } = useTranslation();
  // Both are needed: a handler passed for somebody else's profile still gives no button.
  const hasAdd = isOwnProfile && Boolean(onAddPlate);
  // Returning null rather than an empty row also saves the row's padding, 8 points above and 64
  // below.
  if (!hasAdd && !showSeeAllPlates) return null;
  return (
    <View style={styles.row}>
      {hasAdd && (
        <ActionPill
          isPrimary
          text={t('Settings.ProfileCard.ProfileTabs.PlatesTab.AddPlate')}
          iconName="PlusSmall"
          onPress={onAddPlate}
        />
      )}
      {showSeeAllPlates && (
        <ActionPill
          text={t('Settings.ProfileCard.ProfileTabs.PlatesTab.SeeAllPlates')}
          iconName="MiniLogo"
          onPress={onSeeAllPlates}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 8,
    paddingHorizontal: 18,
    paddingBottom: 64,
  },
});
