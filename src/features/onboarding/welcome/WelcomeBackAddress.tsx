import { StyleSheet, View } from 'react-native';
import { AuthProviderType, type LastSignedInRecord } from '#/features/accounts';
import { Icon } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';

/** Addresses that Apple gives out: their owners sign in with Apple. */
const APPLE_MAIL_DOMAINS = ['privaterelay.appleid.com', 'icloud.com', 'me.com', 'mac.com'];

/** On one line; a long one is cut before its domain, so that both ends can be recognised. */
export function WelcomeBackAddress({ email, provider }: LastSignedInRecord) {
  const at = email.lastIndexOf('@');
  const domain = email.slice(at + 1).toLowerCase();
  const isApple = provider === AuthProviderType.Apple || APPLE_MAIL_DOMAINS.includes(domain);
  return (
    <View style={styles.row}>
      {isApple && (
        <View accessibilityRole="image" accessibilityLabel="Apple" style={styles.badge}>
          <Icon name="SocialApple" size={12} color="white" fill="white" />
        </View>
      )}
      <Title5 numberOfLines={1} style={styles.name}>
        {email.slice(0, at)}
      </Title5>
      <Title5 numberOfLines={1} style={styles.domain}>
        {email.slice(at)}
      </Title5>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  badge: {
    width: 20,
    height: 20,
    marginRight: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'black',
  },
  name: { flexShrink: 1 },
  domain: { flexShrink: 0, maxWidth: '75%' },
});
