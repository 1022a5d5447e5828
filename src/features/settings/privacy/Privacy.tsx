import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRead } from '#/core/async/useRead';
import { useSending } from '#/core/async/useSending';
import { LONG_TIMEOUT_MS } from '#/core/http/httpApi';
import {
  getUserProfileVisibility,
  PROFILE_VISIBILITY_PRIVATE,
  PROFILE_VISIBILITY_PUBLIC,
  type ProfileVisibility,
  setUserProfileVisibility,
  useAuth,
} from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { SwitchInput } from '#/ui/inputs/SwitchInput';
import { SafeAreaContainerView } from '#/ui/layout';
import { Subtitle3, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { loadVisibility, showFailure } from './loadVisibility';

const { colors } = mainTheme;

/** Who may see the person's plates and reviews. */
export function Privacy() {
  const { t } = useTranslation();
  const loaded = useRead(useAuth().user?.uid ?? null, loadVisibility).data;
  const [changed, setChanged] = useState<ProfileVisibility>();
  const visibility = changed ?? loaded ?? PROFILE_VISIBILITY_PUBLIC;
  const { send, isSending } = useSending({
    timeLimitMs: LONG_TIMEOUT_MS,
    onFailure: () => showFailure('Settings.Account.Privacy.saveError'),
  });

  async function change(isPrivate: boolean) {
    const wanted = isPrivate ? PROFILE_VISIBILITY_PRIVATE : PROFILE_VISIBILITY_PUBLIC;
    setChanged(wanted);
    await send(async () => {
      try {
        setChanged(await setUserProfileVisibility(wanted));
      } catch (error) {
        // The change may have been made all the same, and only its answer been lost.
        setChanged(await getUserProfileVisibility().catch(() => visibility));
        throw error;
      }
    });
  }

  return (
    <SafeAreaContainerView omitTopPadding>
      <View style={styles.content}>
        <View style={styles.row}>
          <Title3 style={styles.label}>{t('Settings.Account.Privacy.privateAccount')}</Title3>
          <SwitchInput
            accessibilityLabel={t('Settings.Account.Privacy.privateAccount')}
            value={visibility === PROFILE_VISIBILITY_PRIVATE}
            onValueChange={change}
            disabled={!loaded || isSending}
            trackColor={{ true: colors.shade_2, false: colors.neutral_5 }}
            thumbColor={colors.shade_1}
          />
        </View>
        <Subtitle3 style={styles.description}>
          {t('Settings.Account.Privacy.description')}
        </Subtitle3>
      </View>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 32, paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, lineHeight: 24, color: colors.shade_2 },
  description: { color: colors.neutral_7 },
});
