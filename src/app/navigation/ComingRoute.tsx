/*
 * Fills a route with a placeholder and tells it where the route sits, since the space it has
 * depends on that. The profile tab also gets a button to the settings.
 */
import { useNavigation, useRoute } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { ComingScreen } from '#/ui/coming/ComingScreen';

import { hasHeader } from './screenGroups';

/** What a route shows until its own screen is built. */
export function ComingRoute() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { name } = useRoute();

  // The navigator that holds the tabs is known by having Home among its routes.
  if (!navigation.getState()?.routeNames.includes(SCREENS.MAIN_TABS.HOME)) {
    // Inside a nested stack only the collaborators have a header; for routes of the root,
    // `hasHeader` decides.
    const isBelowHeader = navigation.getParent()
      ? name === SCREENS.FOLDER.FOLDER_COLLABORATORS
      : hasHeader(name);
    return <ComingScreen place={isBelowHeader ? 'belowHeader' : 'alone'} />;
  }
  return (
    <ComingScreen place="mainTab">
      {name === SCREENS.MAIN_TABS.PROFILE && (
        <SolidButton
          text={t('Settings.title')}
          onPress={() => navigation.navigate(SCREENS.SETTINGS.SETTINGS)}
        />
      )}
    </ComingScreen>
  );
}
