import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n';
import { chosen } from '#/platform/screen/chosen';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type FollowProps = { isFollowing: boolean; onPress: () => void };

export function FollowButton({ isFollowing, onPress }: FollowProps) {
  const { t } = useTranslation();
  return (
    <ScaleButton
      {...chosen(isFollowing)}
      scaleAmount={0.95}
      onPress={onPress}
      containerStyle={[styles.button, isFollowing ? styles.following : styles.follow]}
    >
      <Title5 style={{ color: isFollowing ? colors.neutral_7 : colors.shade_1 }}>
        {t(isFollowing ? 'Creator.Profile.following' : 'Creator.Profile.follow')}
      </Title5>
    </ScaleButton>
  );
}

export function EditProfileButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <ScaleButton scaleAmount={0.95} onPress={onPress} containerStyle={styles.button}>
      <Title5 style={{ color: colors.shade_1 }}>{t('Creator.Profile.editProfile')}</Title5>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.shade_2,
  },
  follow: { borderWidth: 1, borderColor: colors.shade_1 },
  following: { borderWidth: 1, borderColor: colors.neutral_3, backgroundColor: colors.shade_1 },
});
