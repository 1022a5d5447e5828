import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

import { enterLayer } from '#/platform/screen/focus';
import { afterInteractions } from '#/platform/screen/interactions';

/** A phone has no keyboard to walk through the screen with, but a screen reader. */
export function useKeyboardFocus(content: RefObject<View | null>) {
  useEffect(() => afterInteractions(() => enterLayer(content.current)), [content]);
}
