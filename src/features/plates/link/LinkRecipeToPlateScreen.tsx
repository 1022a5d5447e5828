import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { eventBus } from '#/app/events';
import type { RouteParams } from '#/app/routes';

import { LinkRecipeToPlateInner } from './LinkRecipeToPlateInner';

/** The recipe picker as a screen of its own. It tells how it ended once, on the event bus. */
export function LinkRecipeToPlateScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'LinkRecipeToPlate'>>();
  const navigation = useNavigation();
  const isSettled = useRef(false);

  useEffect(() => {
    const dismiss = () => {
      if (isSettled.current) return;
      isSettled.current = true;
      eventBus.publishEventPlateDraftRecipeLinkDismissed();
    };
    const stop = navigation.addListener('beforeRemove', dismiss);
    // Signing out takes the screen away without asking it.
    return () => {
      stop();
      dismiss();
    };
  }, [navigation]);

  return (
    <LinkRecipeToPlateInner
      closeAfterLinkComplete={false}
      currentlyLinkedRecipeId={params?.currentlyLinkedRecipeId}
      onClose={() => navigation.goBack()}
      onLinkRecipe={(recipeId, recipeName) => {
        isSettled.current = true;
        eventBus.publishEventPlateDraftRecipeLinked({ recipeId, recipeName: recipeName ?? '' });
        navigation.goBack();
      }}
    />
  );
}
