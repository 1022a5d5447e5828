import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MediaItem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { useIsOnTop } from '#/ui/dialogue/useIsOnTop';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { foodPhotoFrame } from '#/ui/photos/foodPhoto';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  visible: boolean;
  images: (MediaItem | string)[];
  initialIndex?: number;
  onClose: () => void;
};

/** The photos of a review, over everything else. */
export function ReviewImageModal({ visible, onClose, ...photos }: Props) {
  const { t } = useTranslation();
  const isVisible = useIsOnTop() && visible;
  return (
    <ModalLayer isVisible={isVisible} isLikeScreen label={t('Reviews.Title')} onBack={onClose}>
      {visible && <Photos {...photos} onClose={onClose} />}
    </ModalLayer>
  );
}

function Photos({ images, initialIndex = 0, onClose }: Omit<Props, 'visible'>) {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [current, setCurrent] = useState(initialIndex);
  const hasSeveral = images.length > 1;
  const frame = foodPhotoFrame({ width, height });

  return (
    <View style={styles.ground}>
      <FlatList
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        data={images}
        keyExtractor={(_, index) => String(index)}
        initialScrollIndex={initialIndex}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        onScroll={({ nativeEvent }) =>
          setCurrent(Math.round(nativeEvent.contentOffset.x / Math.max(1, width)))
        }
        scrollEventThrottle={32}
        renderItem={({ item }) => (
          <View style={[styles.page, { width, height }]}>
            <BaseImage mediaItem={item} preferOriginal size={frame.width} style={frame} />
          </View>
        )}
      />
      <View style={[styles.bar, { top: insets.top }]}>
        <Title5 style={styles.light}>{hasSeveral && `${current + 1} / ${images.length}`}</Title5>
        <CloseIconButton onPress={onClose} />
      </View>
      {hasSeveral && (
        <View style={[styles.dots, { bottom: insets.bottom + 24 }]}>
          {images.map((_, index) => (
            <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.shade_2 },
  page: { alignItems: 'center', justifyContent: 'center' },
  bar: {
    position: 'absolute',
    left: 18,
    right: 18,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  light: { color: colors.shade_1 },
  dots: { position: 'absolute', alignSelf: 'center', flexDirection: 'row', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.neutral_7 },
  currentDot: { width: 20, backgroundColor: colors.shade_1 },
});
