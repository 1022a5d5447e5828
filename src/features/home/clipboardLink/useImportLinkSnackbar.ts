import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { FeatureGroup, FeatureName } from '#/analytics/events';
import { trackFeature } from '#/analytics/track';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { lookAtClipboard, onReturnFromOtherApp } from '#/platform/device/clipboardAccess';
import { afterInteractions } from '#/platform/screen/interactions';

import { parseClipboardUrl } from './parseClipboardUrl';

/** The link that the person pasted or turned down last. It isn't offered again. */
let lastHandledClipboardUrl: string | null = null;

/** Offers to import the web link that lies on the clipboard. One person's answers end with them. */
export function useImportLinkSnackbar(isHomeFocused: boolean) {
  const dispatch = useAppDispatch();
  const isSheetOpen = useAppSelector(
    ({ bottomSheetVisibility }) => bottomSheetVisibility.visibility.IMPORT_LINK,
  );
  const [offered, setOffered] = useState<string | null>(null);
  const [isVisible, setIsVisible] = useState(false);
  /** From Paste until the sheet that it opens has closed. */
  const isPasting = useRef(false);

  function finish(action: 'paste' | 'dismiss') {
    trackFeature(FeatureName.CLIPBOARD_SNACKBAR, action, { feature_group: FeatureGroup.CLIPBOARD });
    lastHandledClipboardUrl = offered;
    setOffered(null);
    setIsVisible(false);
  }

  const isBlocked = useEffectEvent(() => isPasting.current || isSheetOpen);

  const offer = useEffectEvent((text: string) => {
    // The person may have gone on while the clipboard was read.
    if (!isHomeFocused) return;
    if (isBlocked()) {
      setIsVisible(false);
      return;
    }
    const link = parseClipboardUrl(text);
    const fresh = link === lastHandledClipboardUrl ? null : link;
    setOffered(fresh);
    setIsVisible(fresh !== null);
  });

  const check = useEffectEvent(async () => {
    if (!isHomeFocused) return;
    if (isBlocked()) setIsVisible(false);
    else offer(await lookAtClipboard());
  });

  useEffect(() => {
    lastHandledClipboardUrl = null;
    return onReturnFromOtherApp(() => check());
  }, []);

  useEffect(() => {
    if (isHomeFocused) check();
  }, [isHomeFocused]);

  const closeSheet = useEffectEvent(() => {
    if (offered) lastHandledClipboardUrl = offered;
    isPasting.current = false;
    setOffered(null);
    check();
  });
  useEffect(() => {
    if (isSheetOpen) return () => closeSheet();
  }, [isSheetOpen]);

  return {
    isVisible,
    onDismiss: () => offered && finish('dismiss'),
    onPaste() {
      if (!offered) return;
      finish('paste');
      isPasting.current = true;
      afterInteractions(() =>
        dispatch(
          setActiveSheet({ sheet: 'IMPORT_LINK', props: { pasteFromClipboardOnOpen: true } }),
        ),
      );
    },
  };
}
