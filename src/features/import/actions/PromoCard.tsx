import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { socialIconStack } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { IconButton } from '#/ui/icon/IconButton';
import { Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = { onPress: () => void; onClose: () => void };

/** Tells that recipes can come from social media. */
export function PromoCard({ onPress, onClose }: Props) {
  const { t } = useTranslation();
  const title = t('Actions.PromoCard.Title');
  return (
    <View>
      <ScaleButton
        accessibilityLabel={title}
        scaleAmount={0.97}
        onPress={onPress}
        containerStyle={styles.card}
      >
        <Image source={socialIconStack} contentFit="contain" style={styles.picture} />
        <Title4 style={styles.title}>{title}</Title4>
      </ScaleButton>
      <IconButton name="Close" size={16} hitSlop={16} onPress={onClose} style={styles.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 140,
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: mainTheme.colors.shade_6,
  },
  picture: { width: 180, height: 98 },
  title: { textAlign: 'center' },
  close: { position: 'absolute', top: 12, right: 12 },
});
