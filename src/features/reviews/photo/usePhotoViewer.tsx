import { useState } from 'react';

import { ReviewImageModal } from './ReviewImageModal';

/** Whoever uses it draws `viewer`. */
export function usePhotoViewer() {
  const [photos, setPhotos] = useState<{ images: string[]; initialIndex: number }>();
  return {
    open: (images: string[], initialIndex = 0) => setPhotos({ images, initialIndex }),
    viewer: (
      <ReviewImageModal
        visible={photos !== undefined}
        images={photos?.images ?? []}
        initialIndex={photos?.initialIndex}
        onClose={() => setPhotos(undefined)}
      />
    ),
  };
}
