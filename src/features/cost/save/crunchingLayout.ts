import { BASE_HEIGHT, BASE_WIDTH } from '#/ui/layout';

/** Where the picture and its words stand, and how far they move, on this window. */
export function getLayoutMetrics({ width, height }: { width: number; height: number }) {
  const scaleY = height / BASE_HEIGHT;
  const scale = Math.min(width / BASE_WIDTH, scaleY);
  const imageSize = 270 * scale;
  const imageTop = 312 * scaleY;
  const imageDipDownDistance = 20 * scaleY;
  return {
    imageSize,
    imageTop,
    imageLeft: (width - imageSize) / 2,
    textTop: 602 * scaleY,
    textSlideDistance: 32 * scale,
    imageDipDownDistance,
    /** Out over the top edge. */
    imageExitTranslateY: -(imageTop + imageDipDownDistance + imageSize),
    /** Beyond the left edge. */
    rollInStartTranslateX: -(width / 2 + imageSize),
  };
}
