import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

import { enterLayer } from '#/platform/screen/focus';
import { afterInteractions } from '#/platform/screen/interactions';

/** A screen reader goes on in the sheet, once that has risen. */
export function useEnterSheet(content: RefObject<View | null>) {
  useEffect(() => afterInteractions(() => enterLayer(content.current)), [content]);
}
