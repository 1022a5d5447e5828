import { useEffect, useEffectEvent } from 'react';
import { FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { getCurrentRouteName, resetRoutesToHome } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { store, useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useErrand } from '#/platform/device/appState';
import { deleteSharedCopies, useReceivedShare } from '#/platform/device/shareReceiver';

import { useRecipeImport } from '../handOver/useRecipeImport';
import { readSharedContent } from './sharedContent';
import {
  addShare,
  endShare,
  leaveShares,
  openShares,
  type SharedThing,
  startNextShare,
} from './shareQueue';

const recipeAddFeatureName = FeatureName.RECIPE_ADD_IMPORT;

/** Imports what other apps share into this one, one thing after the other, once someone is signed in. */
export function ShareIntentHandler() {
  const { share, clearShare } = useReceivedShare();
  const { user, isAuthLoading } = useAuth();
  const { importRecipe, importRecipeFromImages, importRecipeFromText } = useRecipeImport();
  const uid = user?.uid;
  const isDialogueOpen = useAppSelector((state) => state.error.visible);
  const isReady = !isAuthLoading && !!uid;
  // The phone hands it over once: it would not outlive a restart.
  useErrand(share !== null);

  const takeShare = useEffectEvent(() => {
    if (!share) return;
    const content = readSharedContent(share);
    if (!content) return clearShare();
    addShare(content);
    void startNext();
  });

  const startNext = useEffectEvent(async () => {
    // Its question would take the place of a failure that nobody has read yet.
    if (!isReady || store.getState().error.visible) return;
    const thing = await startNextShare();
    if (thing) runImport(thing);
  });

  const runImport = useEffectEvent((thing: SharedThing) => {
    const { content, forget } = thing;
    const finish = ({ isHomeKept = false } = {}) => {
      if (!endShare(thing)) return;
      if (!isHomeKept || getCurrentRouteName() !== SCREENS.MAIN_TABS.HOME) {
        resetRoutesToHome({ asksFirst: true });
      }
      goOn(content.key);
    };
    const ends = { onComplete: () => finish(), onError: () => finish(), recipeAddFeatureName };
    switch (content.type) {
      case 'Image':
        // Photos have to be read first, and may be asked about.
        void importRecipeFromImages({
          ...ends,
          imagePaths: content.paths,
          onRead: () => void forget().then(() => deleteSharedCopies(content.paths)),
        });
        return;
      case 'Text':
        void importRecipeFromText({ ...ends, text: content.key });
        break;
      case 'Url':
        trackFeature(recipeAddFeatureName, 'recipe_management', { import_type: 'url' });
        void importRecipe({
          ...ends,
          url: content.key,
          onComplete: (userKitchenRecipeDocUid) => {
            eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid });
            finish({ isHomeKept: true });
          },
        });
    }
    // From now on the import is kept by itself.
    void forget();
  });

  /** What was shared meanwhile stays and has its turn. */
  const goOn = useEffectEvent((endedKey: string) => {
    if (share && readSharedContent(share)?.key === endedKey) clearShare();
    void startNext();
  });

  const leave = useEffectEvent(() => {
    leaveShares();
    clearShare();
  });

  useEffect(() => {
    if (!uid) return;
    void openShares().then(startNext);
    return () => leave();
  }, [uid]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each share is taken once
  useEffect(takeShare, [share]);

  useEffect(() => {
    if (isReady && !isDialogueOpen) void startNext();
  }, [isReady, isDialogueOpen]);

  return null;
}
