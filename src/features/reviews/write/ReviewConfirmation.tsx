/*
 * Thanks the person once the review is done, with a close button above a centred picture and two
 * lines of text. The title sits in StepTitle, which moves the focus to it on mounting, so a screen
 * reader announces the change. Nothing closes by itself: onClose runs only from the button.
 */
import { Image, StyleSheet, View } from 'react-native';

import { tavoReferColored } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { Subtitle3, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { StepTitle } from './StepTitle';

export function ReviewConfirmation({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.top}>
        <CloseIconButton onPress={onClose} />
      </View>
      <View style={styles.thanks}>
        <Image source={tavoReferColored} style={styles.picture} />
        <StepTitle>
          <Title1 style={styles.text}>{t('Reviews.Confirmation.Title')}</Title1>
        </StepTitle>
        <Subtitle3 style={styles.text}>{t('Reviews.Confirmation.Subtitle')}</Subtitle3>
      </View>
    </>
  );
}

/**
 * Width, height and corner radius all derive from this; a radius of half the side, here 92, makes
 * the picture round.
 */
const SIZE = 184;

const styles = StyleSheet.create({
  top: { flexDirection: 'row', paddingHorizontal: 18, paddingVertical: 12 },
  thanks: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 36 },
  picture: {
    width: SIZE,
    height: SIZE,
    marginBottom: 24,
    borderRadius: SIZE / 2,
    backgroundColor: mainTheme.colors.shade_1,
  },
  text: { textAlign: 'center' },
});
