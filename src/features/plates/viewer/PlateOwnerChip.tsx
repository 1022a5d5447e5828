import { StyleSheet, View } from 'react-native';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';
import { colors } from '#/ui/theme';

type Props = {
  ownerId: string;
  name: string;
  photo: string | null;
  /** Missing on one's own plate: there is nowhere to go. */
  onPress?: () => void;
};

export function PlateOwnerChip({ ownerId, name, photo, onPress }: Props) {
  const chip = (
    <View style={styles.chip}>
      <ProfileRoundedImage
        profile={{ uid: ownerId, username: name, profile_photo: photo }}
        size={36}
      />
      <Title5 numberOfLines={1} style={styles.name}>
        {name}
      </Title5>
      {onPress && <Icon name="ChevronRightMedium" size={20} />}
    </View>
  );
  if (!onPress) return <View style={styles.place}>{chip}</View>;
  return (
    <ScaleButton accessibilityLabel={name} containerStyle={styles.place} onPress={onPress}>
      {chip}
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  chip: {
    maxWidth: '100%',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 4,
    paddingRight: 12,
    borderRadius: 22,
    backgroundColor: colors.shade_1,
  },
  name: { flexShrink: 1 },
});
