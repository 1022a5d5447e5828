import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { eventBus } from '#/app/events';
import type { LinkRecipeToPlateParams } from '#/app/routes';

import { LinkRecipeToPlateInner } from './LinkRecipeToPlateInner';

type Props = { route: RouteProp<{ LinkRecipeToPlate: LinkRecipeToPlateParams | undefined }> };

/** The recipe picker as a screen of its own. It tells how it ended once, on the event bus. */
export function LinkRecipeToPlateScreen({ route }: Props) {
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
      currentlyLinkedRecipeId={route.params?.currentlyLinkedRecipeId}
      onClose={() => navigation.goBack()}
      onLinkRecipe={(recipeId, recipeName) => {
        isSettled.current = true;
        eventBus.publishEventPlateDraftRecipeLinked({ recipeId, recipeName: recipeName ?? '' });
        navigation.goBack();
      }}
    />
  );
}
