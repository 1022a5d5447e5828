import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { mainTheme } from '#/ui/theme';
import { TASTE_BUBBLE_SIZE, TasteBubble } from './TasteBubble';
import { getTasteBubbleConfing } from './tasteBubbles';
import { getTasteScore, TASTE_DIMENSION_KEYS, type TasteProfile } from './tasteProfile';

const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    // Nothing in it takes the focus, and the arrow keys scroll what has it.
    tabIndex={0}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.strip}
  >
    {children}
  </ScrollView>
);

/** The six scores side by side. */
export function TasteStrip({ tasteProfile }: { tasteProfile: TasteProfile | null }) {
  const { t } = useTranslation();
  return (
    <Strip>
      {getTasteBubbleConfing(mainTheme).map(({ key, labelKey, descriptionKey, ...look }) => (
        <TasteBubble
          key={key}
          {...look}
          label={t(labelKey)}
          value={getTasteScore(tasteProfile, key)}
        />
      ))}
    </Strip>
  );
}

export const TasteStripSkeleton = () => (
  <Strip>
    {TASTE_DIMENSION_KEYS.map((key) => (
      <View key={key} style={styles.placeholder}>
        <Skeleton
          width={TASTE_BUBBLE_SIZE}
          height={TASTE_BUBBLE_SIZE}
          radius={TASTE_BUBBLE_SIZE / 2}
        />
        <Skeleton width={TASTE_BUBBLE_SIZE} height={20} />
      </View>
    ))}
  </Strip>
);

const styles = StyleSheet.create({
  // The room below is for the bubbles' shadow.
  strip: { gap: 14, paddingHorizontal: 20, paddingBottom: 4 },
  placeholder: { gap: 8 },
});
