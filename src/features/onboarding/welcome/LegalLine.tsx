/*
 * Shows the sentence about the terms and the privacy policy, with both names as links. It doesn't
 * navigate itself: a press hands the route to `onOpen`, which lets the sheet around it close
 * first.
 */
import { StyleSheet, View } from 'react-native';
import { SCREENS } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { Body4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/**
 * Just these two route names fit, so the `SCREENS` constants passed below must keep these values.
 */
type Props = { onOpen: (screen: 'TermsOfService' | 'PrivacyPolicy') => void };

export function LegalLine({ onOpen }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.legal}>
      <Body4 style={styles.prefix}>{t('PasswordlessAuth.BottomSheet.termsPrefix')}</Body4>
      <View style={styles.links}>
        <UnderLineTextButton
          title={t('PasswordlessAuth.BottomSheet.termsOfConditions')}
          fontName="Body_4"
          onPress={() => onOpen(SCREENS.SETTINGS.TERMS_OF_SERVICE)}
        />
        <Body4>{t('PasswordlessAuth.BottomSheet.and')}</Body4>
        <UnderLineTextButton
          title={t('PasswordlessAuth.BottomSheet.privacyPolicy')}
          fontName="Body_4"
          onPress={() => onOpen(SCREENS.SETTINGS.PRIVACY_POLICY)}
        />
      </View>
    </View>
  );
}

/**
 * The links wrap onto another row when the translated words are too long for one, and stay centred
 * there.
 */
const styles = StyleSheet.create({
  // 8 below the buttons, whose column keeps 16.
  legal: { alignItems: 'center', marginTop: -8 },
  prefix: { textAlign: 'center', color: mainTheme.colors.neutral_7 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
});
