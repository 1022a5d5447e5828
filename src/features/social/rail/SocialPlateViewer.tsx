/*
 * Connects the state of a rail's viewer hook to the full-screen plate modal. The modal is mounted
 * only while a plate is open, so each opening starts from the index that was pressed.
 */
import type { PlateViewContext } from '#/analytics/events';
import { PlateImageModal } from '#/features/plates';

import type { useSocialPlateViewer } from './useSocialPlateViewer';

type Props = {
  viewer: ReturnType<typeof useSocialPlateViewer>;
  viewContext: PlateViewContext;
  onClose?: () => void;
};

/** The plate that was pressed in a rail, over the whole screen. */
export const SocialPlateViewer = ({ viewer, viewContext, onClose }: Props) =>
  viewer.activePlateIndex !== null && (
    <PlateImageModal
      viewerItems={viewer.viewerItems}
      initialIndex={viewer.activePlateIndex}
      viewContext={viewContext}
      resolveInitialLiked={viewer.getIsLiked}
      onOptimisticLikedChange={viewer.setOptimisticLiked}
      onOptimisticPlateSnapshotChange={viewer.handleOptimisticPlateSnapshotChange}
      onActiveIndexChange={viewer.handleModalActiveIndexChange}
      onClose={() => {
        // The hook's state is cleared before the caller's handler runs, so a caller may refresh
        // its feed there.
        viewer.handleClosePlateModal();
        onClose?.();
      }}
    />
  );
