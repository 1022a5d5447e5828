import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { FeatureName } from '#/analytics/events';
import { eventBus } from '#/app/events';
import { useAppSelector } from '#/core/store/store';
import { readClipboard, writeClipboard } from '#/platform/device/clipboard';
import { triggerHaptic } from '#/platform/device/haptics';
import { createLogger } from '#/platform/logger';
import type { ValidationState } from '#/ui/inputs/validation';
import { selectBottomSheetProps } from '#/ui/sheets/selectBottomSheetProps';
import { useBottomSheetVisibility } from '#/ui/sheets/useBottomSheetVisibility';

import { useRecipeImport } from '../handOver/useRecipeImport';
import { extractUrlFromText } from './extractUrlFromText';

const MOST_TYPED = 100;

const selectParams = selectBottomSheetProps('IMPORT_LINK');
const logger = createLogger({ component: 'ImportLink' });

/** The state of the sheet that takes a pasted link. Closing it starts it afresh. */
export function useImportLink() {
  const { isVisible, setVisible } = useBottomSheetVisibility('IMPORT_LINK');
  const params = useAppSelector(selectParams);
  const { importRecipe } = useRecipeImport();
  const [link, setLink] = useState('');
  const [validationState, setValidationState] = useState<ValidationState>('idle');
  const [isImporting, setIsImporting] = useState(false);
  /** An import goes on when its sheet is closed, and must leave the next one alone. */
  const opening = useRef(0);

  function fill(text: string) {
    setLink(text);
    setValidationState('idle');
  }
  const paste = async () => fill(await readClipboard('link'));

  /** What is typed has a limit; a pasted link is never cut. */
  function change(text: string) {
    if (text.length > MOST_TYPED && text.length === link.length + 1) return;
    setLink(text);
    if (validationState === 'invalid') setValidationState('idle');
  }

  function close() {
    opening.current += 1;
    fill('');
    setIsImporting(false);
    setVisible(false);
  }

  async function handleGetRecipeFromLink() {
    // The keyboard's go key doesn't wait as the button does.
    if (isImporting) return;
    const url = extractUrlFromText(link);
    if (!url) {
      setValidationState('invalid');
      return;
    }
    const { current } = opening;
    const isStillOpen = () => opening.current === current;
    setValidationState('valid');
    setIsImporting(true);
    triggerHaptic('medium');
    Keyboard.dismiss();
    // Or the home screen would offer the same link again.
    writeClipboard('').catch((error) =>
      logger.error('Clipboard clear failed after Import tap', { error }),
    );
    await importRecipe({
      url,
      recipeAddFeatureName: FeatureName.RECIPE_ADD_LINK,
      onComplete: (userKitchenRecipeDocUid) => {
        eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid });
        if (isStillOpen()) close();
      },
    });
    if (isStillOpen()) setIsImporting(false);
  }

  const open = useEffectEvent(() => {
    if (params?.pasteFromClipboardOnOpen) void paste();
    else if (params?.initialUrl?.trim()) setLink(params.initialUrl.trim());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters count as a new opening
  useEffect(() => {
    if (isVisible) open();
  }, [isVisible, params]);

  return {
    isVisible,
    link,
    validationState,
    isImporting,
    change,
    clear: () => fill(''),
    paste,
    close,
    handleGetRecipeFromLink,
  };
}
