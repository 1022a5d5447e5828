import { useEffect, useEffectEvent, useRef } from 'react';
import { FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { getCurrentRouteName, resetRoutesToHome } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { keepUnsent, takeUnsent, type UnsentWork } from '#/core/backend/offline/unsentWork';
import { store, useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useErrand } from '#/platform/device/appState';
import { sha256 } from '#/platform/device/digest';
import { useReceivedShare } from '#/platform/device/shareReceiver';
import { createLogger } from '#/platform/logger';

import { useRecipeImport } from '../handOver/useRecipeImport';
import { readSharedContent, type SharedContent } from './sharedContent';
import { shareIntentManager } from './shareIntentManager';

const logger = createLogger({ component: 'ShareIntentHandler' });
const recipeAddFeatureName = FeatureName.RECIPE_ADD_IMPORT;

/** Those that had no turn before the app was closed have it after the next start. */
const SHARES = 'shares';
type Waiting = SharedContent & Pick<UnsentWork<SharedContent>, 'forget'>;

/** Imports what other apps share into this one, one thing after the other, once someone is signed in. */
export function ShareIntentHandler() {
  const { share, clearShare } = useReceivedShare();
  const { user, isAuthLoading } = useAuth();
  const { importRecipe, importRecipeFromImages, importRecipeFromText } = useRecipeImport();
  const lastProcessed = useRef<string | null>(null);
  /** Shared during an import or before the sign-in. The receiver itself only keeps the newest. */
  const waiting = useRef(new Map<string, Waiting>());
  const uid = user?.uid;
  const isDialogueOpen = useAppSelector((state) => state.error.visible);
  const isReady = !isAuthLoading && !!uid;
  // The phone hands it over once: it would not outlive a restart.
  useErrand(share !== null);

  const takeShare = useEffectEvent(() => {
    if (!share) return;
    const content = readSharedContent(share);
    if (!content || content.key === lastProcessed.current) {
      logger.debug('Nothing new to import in this share');
      clearShare();
      return;
    }
    const forget = keepUnsent(SHARES, content);
    waiting.current.set(content.key, { ...content, forget });
    void startNext();
  });

  const takeKept = useEffectEvent((kept: UnsentWork<SharedContent>[]) => {
    for (const { work, forget } of kept) waiting.current.set(work.key, { ...work, forget });
    void startNext();
  });

  const startNext = useEffectEvent(async () => {
    const [content] = waiting.current.values();
    if (!content || !isReady || shareIntentManager.getState().isImporting) return;
    // Its question would take the place of a failure that nobody has read yet.
    if (store.getState().error.visible) return;
    const { type, key } = content;
    try {
      const contentId = type === 'Text' ? await textId(key) : key;
      // Another run may have taken it, or the app may have gone, while the text was digested.
      if (!waiting.current.delete(key)) return;
      if (!shareIntentManager.startProcessing(contentId, type)) {
        logger.debug('Cannot start processing - manager blocked', { contentId });
        return;
      }
    } catch (error) {
      logger.error('Failed to generate content hash for text import', { error });
      waiting.current.delete(key);
      clearShare();
      return;
    }
    lastProcessed.current = key;
    shareIntentManager.markNavigated();
    await runImport(content);
  });

  const isSignedIn = useEffectEvent((person: string | undefined) => person === uid);

  const runImport = useEffectEvent(async ({ forget, ...content }: Waiting) => {
    const finish = () => finishShareImport(content.key);
    const goHomeAndFinish = () => {
      // Whoever came after them has nothing to do with it.
      if (!isSignedIn(uid)) return;
      resetRoutesToHome({ forShare: true });
      finish();
    };
    const ends = { onComplete: goHomeAndFinish, onError: goHomeAndFinish, recipeAddFeatureName };
    if (content.type === 'Url') {
      trackFeature(recipeAddFeatureName, 'recipe_management', { import_type: 'url' });
    }
    if (!shareIntentManager.startImporting()) return;
    // An import is kept by itself; photos have to be read for it first, and may be asked about.
    if (content.type !== 'Image') void forget();
    switch (content.type) {
      case 'Image':
        return importRecipeFromImages({ ...ends, imagePaths: content.paths, onRead: forget });
      case 'Text':
        return importRecipeFromText({ ...ends, text: content.key });
      case 'Url':
        return importRecipe({
          ...ends,
          url: content.key,
          onComplete: (userKitchenRecipeDocUid) => {
            eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid });
            if (getCurrentRouteName() !== SCREENS.MAIN_TABS.HOME)
              resetRoutesToHome({ forShare: true });
            finish();
          },
        });
    }
  });

  /** What was shared meanwhile stays and has its turn. */
  const finishShareImport = useEffectEvent((key: string) => {
    shareIntentManager.completeImporting();
    shareIntentManager.completeProcessing();
    shareIntentManager.reset();
    if (share && readSharedContent(share)?.key === key) clearShare();
    void startNext();
  });

  useEffect(() => {
    if (share) return;
    shareIntentManager.reset();
    lastProcessed.current = null;
  }, [share]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each share is taken once
  useEffect(takeShare, [share]);

  useEffect(() => {
    if (isReady && !isDialogueOpen) void startNext();
  }, [isReady, isDialogueOpen]);

  const forgetShares = useEffectEvent(() => {
    waiting.current.clear();
    clearShare();
  });

  // What somebody has shared goes with them. What came while nobody was there waits for the next.
  useEffect(() => {
    if (!uid) return;
    void takeUnsent<SharedContent>(SHARES).then(takeKept);
    return () => forgetShares();
  }, [uid]);

  return null;
}

const textId = async (text: string) => `text_${(await sha256(text)).slice(0, 16)}`;
