import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { Icon } from '#/ui/icon/Icon';
import { colors } from '#/ui/theme';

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
  const hasAdd = isOwnProfile && Boolean(onAddPlate);
  if (!hasAdd && !showSeeAllPlates) return null;
  return (
    <View style={styles.row}>
      {hasAdd && (
        <View style={styles.half}>
          <LinearGradientActionButton
            text={t('Settings.ProfileCard.ProfileTabs.PlatesTab.AddPlate')}
            iconName="PlusSmall"
            iconColor={colors.shade_1}
            borderRadius={28}
            onPress={onAddPlate}
          />
        </View>
      )}
      {showSeeAllPlates && (
        <View style={styles.half}>
          <SolidButton
            text={t('Settings.ProfileCard.ProfileTabs.PlatesTab.SeeAllPlates')}
            type="big"
            hasBorder
            borderRadius={28}
            backgroundColor={colors.shade_1}
            fontColor={colors.shade_2}
            icon={<Icon name="MiniLogo" size={24} />}
            onPress={onSeeAllPlates}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 12,
    paddingTop: 8,
    paddingHorizontal: 18,
    paddingBottom: 64,
  },
  half: { flex: 1 },
});
