/*
 * Opens the import guide as a screen of its own, where stepping back from the first picture and
 * finishing the last both return to the screen before.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import type { RouteParams } from '#/app/routes';

import { knownSource } from './importTutorials';
import { PageHowToImportRecipes } from './PageHowToImportRecipes';

/** The guide to importing, for somebody who is at home here already. */
export function HowToImportRecipesScreen() {
  const { goBack } = useNavigation();
  // The params may be missing, so knownSource has to cope with undefined.
  const { params } = useRoute<RouteProp<RouteParams, 'HowToImportRecipes'>>();
  return (
    <PageHowToImportRecipes
      selectedOption={knownSource(params?.selectedOption)}
      pageIndex={0}
      previousPageIndex={0}
      onBackPress={goBack}
      onNextPress={goBack}
    />
  );
}
