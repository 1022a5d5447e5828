import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { eventBus } from '#/app/events';
import { SCREENS } from '#/app/routes';
import { selectRemoteConfigReady } from '#/core/store/remoteConfigSlice';
import { useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { onAppState } from '#/platform/device/appState';
import { onBackButton } from '#/platform/screen/backButton';
import { addBackStep, onBrowserBack } from '#/platform/screen/browserBack';
import { takeImportedRecipe } from '../demoImport/importRoads';
import { OnboardingController } from './OnboardingController';
import { pageOf } from './state';

/** A server that doesn't answer mustn't keep anybody from the pages. */
const LONGEST_CONFIG_WAIT_MS = 5000;

/** Connects the road through the first-run pages with the app around it. */
export function useOnboardingController() {
  const navigation = useNavigation();
  const auth = useAuth();
  const isConfigured = useAppSelector(selectRemoteConfigReady);
  const [controller] = useState(() => new OnboardingController(auth));
  const { subscribe, getState } = controller;
  const state = useSyncExternalStore(subscribe, getState, getState);

  useEffect(() => controller.followAuth(auth), [controller, auth]);

  useEffect(() => {
    const timer = setTimeout(controller.start, isConfigured ? 0 : LONGEST_CONFIG_WAIT_MS);
    return () => clearTimeout(timer);
  }, [controller, isConfigured]);

  useEffect(() => {
    let stopWaiting = () => {};
    const stop = eventBus.subscribeToEventRecipeImported((event) => {
      // What the page has asked for comes from the browser above it. Anything else, as from another
      // app, goes into the kitchen by itself.
      if (navigation.isFocused() || pageOf(controller.getState()) !== 'ImportFromAnywhere') return;
      stopWaiting();
      // The next page is to open before the person's eyes.
      stopWaiting = navigation.addListener('focus', () => {
        stopWaiting();
        takeImportedRecipe(controller, event);
      });
    });
    return () => {
      stop();
      stopWaiting();
    };
  }, [controller, navigation]);

  // The system may end an app in the background without a word.
  useEffect(() => {
    const stop = onAppState((appState) => appState !== 'active' && controller.saveProgress());
    return () => {
      stop();
      controller.close();
    };
  }, [controller]);

  useEffect(() => {
    const goBack = () => {
      // A sign-in screen or the browser may lie above.
      if (!navigation.isFocused()) return false;
      controller.moveBackOnePage();
      return true;
    };
    const isAsking = () => controller.getState().isAskingToStartOver;
    const goBackInBrowser = () => {
      const wasAsking = isAsking();
      if (wasAsking) controller.keepGoing();
      else if (!goBack()) return false;
      // Nothing lies before the first page, and the browser would leave the app next time.
      if (wasAsking || isAsking()) addBackStep();
      return true;
    };
    const stops = [onBackButton(goBack), onBrowserBack(goBackInBrowser)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [controller, navigation]);

  const { isReady } = state;
  const { index, previousIndex } = state.place;
  useEffect(() => {
    // The first page has a way back too.
    if (isReady && index >= previousIndex) addBackStep();
  }, [isReady, index, previousIndex]);

  const isOut = state.hasLeft && !auth.user && !auth.isAuthenticated;
  const leave = useEffectEvent(() =>
    navigation.dispatch(StackActions.popTo(SCREENS.AUTH.APP_ONBOARDING)),
  );
  useEffect(() => {
    if (isOut) leave();
  }, [isOut]);

  return { controller, state };
}
