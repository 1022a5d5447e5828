/*
 * Draws the logo of an import source in a square of 28 points, as an icon or as a picture,
 * whichever the header's `type` names.
 */
import { Image } from 'expo-image';

import { Icon, type IconName } from '#/ui/icon/Icon';

export type ImportSourceHeader =
  { type: 'image'; source: number } | { type: 'icon'; iconName: IconName };

const SIZE = 28;

/** The logo of the place that recipes come from. */
export const renderHeaderContent = (header: ImportSourceHeader) =>
  header.type === 'icon' ? (
    <Icon name={header.iconName} size={SIZE} color="black" />
  ) : (
    <Image source={header.source} contentFit="contain" style={{ width: SIZE, height: SIZE }} />
  );
