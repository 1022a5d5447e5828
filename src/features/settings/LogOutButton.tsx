/*
 * Asks before logging out, and warns when changes that have not been sent would be lost. A press
 * first checks for unsent things and then opens the dialogue; a yes closes it, logs out and resets
 * the app state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { hasUnsentThings } from '#/core/backend/offline';
import { resetAppState } from '#/core/store/actions';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

export function LogOutButton() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { logout } = useAuth();
  const [isAsking, setIsAsking] = useState(false);
  const [losesThings, setLosesThings] = useState(false);
  const oneAtATime = useOneAtATime();

  async function ask() {
    // Set before the dialogue becomes visible, so that it does not open without its warning. The
    // check is made anew at each press.
    setLosesThings(await hasUnsentThings());
    setIsAsking(true);
  }

  async function logOut() {
    setIsAsking(false);
    await logout();
    // Waits for logout to finish: if that throws, the app state is left as it was.
    dispatch(resetAppState());
  }

  return (
    <View style={styles.place}>
      <UnderLineTextButton title={t('Settings.Logout.title')} fontName="Subtitle_2" onPress={ask} />
      <DialogueModal
        visible={isAsking}
        title={t('Settings.Logout.title')}
        body={losesThings ? t('Settings.Logout.unsent') : undefined}
        primaryButtonText={t('Settings.Logout.primaryButtonText')}
        primaryButtonAction={() => oneAtATime(logOut)}
        secondaryButtonText={t('Settings.Logout.secondaryButtonText')}
        secondaryButtonAction={() => setIsAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: 'flex-start' } });
