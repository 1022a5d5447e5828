/*
 * Picks one picture for a creator and hands it to BaseImage as a circle, with a person icon as the
 * default.
 */
import { StyleSheet } from 'react-native';

import type { ResolvedCreator } from '#/core/creators/creators';
import { creatorPicture } from '#/core/creators/picture';
import { BaseImage } from '#/ui/media/BaseImage';

const SIZE = 36;

/** The first picture that the creator's page has, in a circle. */
export function CreatorPicture({ creator }: { creator: ResolvedCreator }) {
  const { display_media, media, mediaUrl } = creator;
  // The order is a preference. A media record counts only if it has a storage_path; without one,
  // mediaUrl is used instead.
  const picture =
    creatorPicture(creator) ?? display_media?.[0] ?? ((media?.storage_path && media) || mediaUrl);
  return (
    <BaseImage
      mediaItem={picture}
      size={SIZE}
      style={styles.circle}
      defaultIcon="Person"
      defaultIconSize={20}
    />
  );
}

const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
