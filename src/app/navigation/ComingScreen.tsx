/*
 * Shows a notice under a title made from the route's own name, so one component can serve any
 * route. Which buttons appear depends on the route and on the navigator that holds it.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { SafeAreaContainerView } from '#/ui/layout';
import { Body3, Title2 } from '#/ui/text';

const NOTICE = 'This screen is still to come.';

/**
 * Puts a space between a small letter and the capital after it: "FolderCollaborators" becomes
 * "Folder Collaborators". Runs of capitals stay together.
 */
const inWords = (routeName: string) => routeName.replace(/([a-z])([A-Z])/g, '$1 $2');

/** Stands in for a screen that is still to be built. */
export function ComingScreen() {
  const navigation = useNavigation();
  const { name } = useRoute();
  const isProfile = name === SCREENS.MAIN_TABS.PROFILE;

  // Only a route of the outermost navigator has no parent and gets the back button; the profile
  // gets one to the settings instead.
  return (
    <SafeAreaContainerView>
      <View style={styles.page}>
        <Title2 accessibilityRole="header">{inWords(name)}</Title2>
        <Body3>{NOTICE}</Body3>
        {isProfile && (
          <SolidButton
            text="Settings"
            onPress={() => navigation.navigate(SCREENS.SETTINGS.SETTINGS)}
          />
        )}
        {navigation.getParent() === undefined && (
          <SolidButton text="Back" onPress={navigation.goBack} />
        )}
      </View>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
});
