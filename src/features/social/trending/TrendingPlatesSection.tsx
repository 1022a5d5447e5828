/*
 * Loads the curated plates and shows them as a rail whose cards open the full-screen viewer. The
 * feed's items serve twice: mapped to cards for the rail, and as source items for the viewer.
 * Closing the viewer reads the feed again.
 */
import { PlateViewContext } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { useRead } from '#/core/async/useRead';
import { buildTrendingPlateViewerSourceItems } from '#/features/plates';
import { useTranslation } from '#/i18n';
import { useOnReturn } from '#/ui/layout/useOnReturn';
import { SocialPlateRailSection } from '../rail/SocialPlateRailSection';
import { SocialPlateViewer } from '../rail/SocialPlateViewer';
import { useSocialPlateViewer } from '../rail/useSocialPlateViewer';
import { fetchTrendingPlatesFeed } from './trendingPlatesFeed';

type Props = { viewerUserId: string | undefined };

/** Plates of any cooks that were chosen for everybody. Without any there is no section. */
export function TrendingPlatesSection({ viewerUserId }: Props) {
  const { t } = useTranslation();
  // The key is the viewer's uid, or null without one; the fetch itself takes no argument.
  const feed = useRead(viewerUserId ?? null, fetchTrendingPlatesFeed);
  // The tab outlives a lost connection.
  useOnReturn(() => {
    if (feed.error) void feed.refresh();
  });
  // An error counts as no plates, even if older data is there, and an empty rail without an
  // emptyState renders nothing.
  const items = (!feed.error && feed.data) || [];
  const viewer = useSocialPlateViewer({
    viewerUserId,
    sourceItems: buildTrendingPlateViewerSourceItems(items),
  });

  // The id joins cook and plate, as in ben-first, and falls back to the recipe where the plate id
  // is empty. The placeholder is limited to the first load, so the refresh after closing leaves
  // the rail standing.
  return (
    <SocialPlateRailSection
      title={t('Social.TrendingPlates.SectionTitle')}
      items={items.map((item) => ({
        ...item,
        id: `${item.user_id}-${item.plate_id || item.recipe_id}`,
        ownerUid: item.user_id,
        ownerUsername: item.owner_username,
        ownerProfilePhoto: item.owner_profile_photo,
      }))}
      isLoading={feed.isLoading && !feed.data}
      onPressItem={({ recipe_id, plate_id, user_id, position }) => {
        trackEvent('trending_plate_tapped', {
          recipe_id,
          plate_id,
          owner_user_id: user_id,
          position,
          source: 'social_trending_plates_rail',
        });
        viewer.openViewerForPlate(user_id, plate_id);
      }}
      afterRail={
        <SocialPlateViewer
          viewer={viewer}
          viewContext={PlateViewContext.SOCIAL_TRENDING_PLATES}
          onClose={() => void feed.refresh()}
        />
      }
    />
  );
}
