import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '#/features/accounts';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { SafeAreaContainerView } from '#/ui/layout';
import { Body3, Subtitle3, TextInputSubtitle3, Title2, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { SearchHints } from './SearchHints';
import { SpinnerButton } from './SpinnerButton';
import { useImpersonation } from './useImpersonation';

const { colors } = mainTheme;
/** Only administrators see these, so they aren't translated. */
const texts = {
  title: 'Admin Impersonation',
  explanation: 'Start a read-only impersonation session for debugging. Mutations are blocked.',
  refusal: 'Only super admins can access this screen.',
  active: 'Session Active',
  target: 'Target email, username, or uid',
  reason: 'Reason (optional)',
};

/** Where a super administrator begins to see the app as somebody else does. */
export function AdminImpersonation() {
  const { isSuperAdmin } = useAuth();
  return (
    <SafeAreaContainerView omitTopPadding>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {isSuperAdmin ? <Session /> : <Body3>{texts.refusal}</Body3>}
      </KeyboardAwareScrollView>
    </SafeAreaContainerView>
  );
}

function Session() {
  const { isImpersonating, impersonationSessionId } = useAuth();
  const { start, end, isBusy, message } = useImpersonation();
  useAnnouncement(message?.text);
  const [target, setTarget] = useState('');
  const [reason, setReason] = useState('');
  const sessionLine = `Session ID: ${impersonationSessionId || 'unknown'}`;

  return (
    <>
      <Title2 accessibilityRole="header">{texts.title}</Title2>
      <Subtitle3>{texts.explanation}</Subtitle3>
      <View style={styles.card}>
        {isImpersonating ? (
          <>
            <Title4>{texts.active}</Title4>
            <Body3>{sessionLine}</Body3>
            <SpinnerButton text="End Session" isBusy={isBusy} onPress={end} />
          </>
        ) : (
          <>
            <TextInputSubtitle3
              accessibilityLabel={texts.target}
              placeholder={texts.target}
              value={target}
              onChangeText={setTarget}
              autoCapitalize="none"
              autoCorrect={false}
              style={styles.field}
            />
            <TextInputSubtitle3
              accessibilityLabel={texts.reason}
              placeholder={texts.reason}
              value={reason}
              onChangeText={setReason}
              autoCapitalize="sentences"
              style={styles.field}
            />
            <SearchHints typed={target} onChoose={setTarget} />
            <SpinnerButton
              text="Start Impersonation"
              isBusy={isBusy}
              onPress={() => start(target, reason)}
            />
          </>
        )}
      </View>
      {message && (
        <Body3 style={{ color: message.isError ? colors.error_2 : colors.success }}>
          {message.text}
        </Body3>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 24 },
  card: {
    gap: 12,
    marginTop: 12,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.neutral_3,
  },
  field: {
    height: 48,
    paddingHorizontal: 14,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.neutral_5,
  },
});
