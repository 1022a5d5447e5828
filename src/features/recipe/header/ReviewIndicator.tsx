import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Title2, Title3 } from '#/ui/text';
import { colors } from '#/ui/theme';

type Props = { averageScore?: number | null; onPress: () => void };

/** A recipe's average rating, or the invitation to be the first who rates it. */
export function ReviewIndicator({ averageScore, onPress }: Props) {
  const { t } = useTranslation();
  const rating = averageScore?.toFixed(2);
  return (
    <ScaleButton
      accessibilityLabel={rating && `${t('Reviews.Title')}, ${t('Reviews.StarsOf', { rating })}`}
      onPress={onPress}
      containerStyle={styles.pill}
    >
      {rating ? <Title2>{rating}</Title2> : <Title3>{t('Reviews.AddFirst')}</Title3>}
      <View style={styles.star}>
        <Icon name="Star" size={20} />
      </View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 4,
    paddingVertical: 8,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 32,
    backgroundColor: colors.shade_1,
  },
  star: { marginBottom: 2 },
});
