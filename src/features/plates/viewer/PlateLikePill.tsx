import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';
import { colors, mainTheme } from '#/ui/theme';

type Props = { isLiked: boolean; likeCount: number; onPress: () => void };

export function PlateLikePill({ isLiked, likeCount, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <ScaleButton
      accessibilityRole="switch"
      accessibilityLabel={t('PlateImageModal.Like')}
      aria-checked={isLiked}
      onPress={onPress}
    >
      <View style={styles.pill}>
        <Icon
          name={isLiked ? 'HeartFill' : 'HeartEmptyGradient'}
          size={24}
          color={isLiked ? mainTheme.colors.primary : undefined}
        />
        {likeCount > 0 && <Title5>{likeCount}</Title5>}
      </View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 44,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 22,
    backgroundColor: colors.shade_1,
  },
});
