import { Image, type ImageContentFit } from 'expo-image';
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { onConnected } from '#/core/backend/connection';
import type { MediaItem } from '#/core/recipes/records';
import { createLogger } from '#/platform/logger';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { mainTheme } from '#/ui/theme';

import { clearCacheBuster } from './cacheBusters';
import {
  getMediaItemImageUrl,
  imageSources,
  type ThumbnailSize,
  thumbnailFor,
  toPublicAddress,
} from './mediaAddress';
import { Picture } from './Picture';

const logger = createLogger({ component: 'BaseImage' });
const { colors } = mainTheme;

type Props = {
  /** An uploaded picture, or an address or storage path as text. */
  mediaItem?: MediaItem | string | null;
  /** The box: size, margins and corners. */
  style?: StyleProp<ViewStyle>;
  /** Display size in points; it chooses the thumbnail. */
  size?: number;
  thumbnailSize?: ThumbnailSize;
  contentFit?: ImageContentFit;
  priority?: 'normal' | 'high';
  /** Covers the picture while it loads, with `priority` "high" only. */
  isLoadingSkeletonEnabled?: boolean;
  renderLoading?: () => ReactNode;
  /** Shows the full-size picture in place of the thumbnail as soon as it has been fetched. */
  preferOriginal?: boolean;
  imageBackdropColor?: string;
  defaultIcon?: IconName;
  defaultIconSize?: number;
  renderDefault?: () => ReactNode;
  renderError?: () => ReactNode;
  onLoad?: () => void;
  onError?: () => void;
  accessibilityLabel?: string;
};

/** Shows a picture wherever it is held, tries its other sizes when one fails, and then the fallback. */
export function BaseImage(props: Props) {
  const address = getMediaItemImageUrl(props.mediaItem);
  if (!address) return <NoImage {...props} />;
  // A new address starts again at its first source.
  return <LoadedImage key={address} address={address} {...props} />;
}

function LoadedImage({
  address,
  mediaItem,
  style,
  size = 300,
  thumbnailSize = thumbnailFor(size),
  contentFit = 'cover',
  priority = 'normal',
  isLoadingSkeletonEnabled = false,
  renderLoading,
  preferOriginal = false,
  imageBackdropColor = colors.neutral_2,
  onLoad,
  onError,
  accessibilityLabel,
  ...fallback
}: Props & { address: string }) {
  const item = typeof mediaItem === 'object' ? mediaItem : undefined;
  const sources = imageSources(address, item?.thumbnails, thumbnailSize);
  // Elsewhere a picture must not draw itself again only because it has begun to load.
  const isCoveredWhileLoading = isLoadingSkeletonEnabled && priority === 'high';
  const [position, setPosition] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  const source = sources[position];
  const original = useFetchedOriginal(toPublicAddress(address), preferOriginal, source);
  const shown = original.address ?? source;

  // What a lost connection has kept away comes once it is back.
  const hasFailed = !shown;
  useEffect(() => (hasFailed ? onConnected(() => setPosition(0)) : undefined), [hasFailed]);

  function fail() {
    setIsLoading(false);
    onError?.();
    if (original.address) original.drop();
    else setTimeout(() => setPosition(position + 1), 10);
  }

  if (!shown) return <NoImage {...fallback} style={style} />;
  return (
    <View style={[styles.box, style]}>
      <Picture
        key={shown}
        source={shown}
        accessibilityLabel={accessibilityLabel}
        contentFit={contentFit}
        style={[styles.fill, { backgroundColor: imageBackdropColor }]}
        onLoadStart={isCoveredWhileLoading ? () => setIsLoading(true) : undefined}
        onLoad={() => {
          setIsLoading(false);
          if (item?.id) clearCacheBuster(item.id);
          onLoad?.();
        }}
        onError={fail}
      />
      {isLoading && isCoveredWhileLoading && (
        <View style={styles.loading}>
          {renderLoading ? renderLoading() : <Skeleton width="100%" height="100%" />}
        </View>
      )}
    </View>
  );
}

/** The full-size address once the cache holds it, while that is asked for. */
function useFetchedOriginal(original: string, isWanted: boolean, source: string | undefined) {
  const [fetched, setFetched] = useState<string | null>(null);
  const isMissing = isWanted && source !== original;

  useEffect(() => {
    if (!isMissing) return;
    let isCurrent = true;
    Image.prefetch(original, 'memory-disk').then(
      (isFetched) => isCurrent && isFetched && setFetched(original),
      (error) => logger.warn('Original image prefetch failed', { error }),
    );
    return () => {
      isCurrent = false;
      setFetched(null);
    };
  }, [original, isMissing]);

  return { address: fetched, drop: () => setFetched(null) };
}

function NoImage({ style, renderDefault, renderError, defaultIcon, defaultIconSize = 24 }: Props) {
  if (renderDefault) return renderDefault();
  if (renderError) return renderError();
  return (
    <View style={[styles.box, styles.empty, style]}>
      {defaultIcon ? (
        <Icon name={defaultIcon} size={defaultIconSize} />
      ) : (
        <View style={styles.block} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.neutral_2 },
  block: { width: '30%', height: '30%', borderRadius: 4, backgroundColor: colors.neutral_3 },
});
