import { Image, type ImageContentFit, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

export type PictureProps = {
  source: string | undefined;
  contentFit: ImageContentFit;
  style: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
  onLoadStart?: () => void;
  onLoad: () => void;
  onError: () => void;
};

export const Picture = (props: PictureProps) => (
  <Image {...props} recyclingKey={props.source} cachePolicy="memory-disk" transition={0} />
);
