/*
 * Offers Google and, where the platform supports it, Apple as alternatives to a password. It only
 * reports which provider was pressed; signing in, busy states and failures are the parent's, which
 * lets login and sign-up share it.
 */
import { StyleSheet, View } from 'react-native';
import { isAppleSignInSupported } from '#/platform/services/appleSignIn';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { mainTheme } from '#/ui/theme';
import { AuthProviderType, type SocialProvider } from '../auth/authTypes';
import { DividerSocial } from './DividerSocial';

const { colors } = mainTheme;

type Props = {
  /**
   * The caller translates both texts, since login and sign-up word them differently.
   */
  googleText: string;
  appleText: string;
  onPress: (provider: SocialProvider) => void;
};

/** The other ways in, below a password form. */
export function SocialButtons({ googleText, appleText, onPress }: Props) {
  // Where Apple sign-in isn't supported, its button is left out rather than disabled, so `onPress`
  // then only ever gets Google.
  return (
    <View style={styles.buttons}>
      <DividerSocial />
      <FullWidthSolidButton
        text={googleText}
        type="custom"
        backgroundColor={colors.shade_1}
        borderRadius={9}
        iconName="SocialGoogle"
        iconSize={24}
        iconGap={12}
        onPress={() => onPress(AuthProviderType.Google)}
      />
      {isAppleSignInSupported && (
        <FullWidthSolidButton
          text={appleText}
          borderRadius={9}
          hasBorder={false}
          iconName="SocialApple"
          iconSize={24}
          iconGap={12}
          onPress={() => onPress(AuthProviderType.Apple)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 16 } });
