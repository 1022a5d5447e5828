import { StyleSheet } from 'react-native';

import type { PictureProps } from './Picture';

/** The browser's own element: lists of pictures scroll past fast, and it costs next to nothing. */
export function Picture({
  source,
  contentFit,
  style,
  accessibilityLabel,
  onLoadStart,
  onLoad,
  onError,
}: PictureProps) {
  return (
    <img
      ref={
        onLoadStart &&
        ((image) => {
          if (image && !image.complete) onLoadStart();
        })
      }
      src={source}
      alt={accessibilityLabel ?? ''}
      draggable={false}
      decoding="async"
      onLoad={onLoad}
      onError={onError}
      style={{ objectFit: contentFit, ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
