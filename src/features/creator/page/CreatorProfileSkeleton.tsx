import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { FolderSkeleton, RecipeGridSkeleton } from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { useHeroHeight } from '#/ui/layout/useHeroHeight';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const SIDE = 18;
const GAP = 16;

/** Stands in for a creator's page while the creator loads. */
export function CreatorProfileSkeleton() {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const height = useHeroHeight();
  const folder = (width - 66) / 3.5;
  const recipe = (width - 2 * SIDE - GAP) / 2;
  return (
    <View aria-busy style={styles.page}>
      <View style={{ height }}>
        <Skeleton width={width} height={height} radius={0} />
        <LinearGradient
          colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.35)', 'rgba(0,0,0,0)']}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.texts}>
          <View style={styles.name}>
            <Skeleton width={180} height={36} />
            <Skeleton width={32} height={32} radius={12} />
          </View>
          <Skeleton width="68%" height={18} radius={6} />
          <Skeleton width="50%" height={18} radius={6} />
        </View>
      </View>
      <View style={styles.buttons}>
        <Skeleton width="48%" height={38} />
        <Skeleton width="48%" height={38} />
      </View>
      <Title2 style={styles.title}>{t('Home.Folders.title')}</Title2>
      <View style={styles.folders}>
        {[0, 1, 2, 3].map((place) => (
          <FolderSkeleton key={place} size={folder} isShimmerEnabled={false} />
        ))}
      </View>
      <Title2 style={styles.title}>{t('Home.Recipes.title')}</Title2>
      <View style={styles.recipes}>
        {[0, 1, 2, 3, 4, 5].map((place) => (
          <RecipeGridSkeleton key={place} size={recipe} isShimmerEnabled={false} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: mainTheme.colors.shade_1 },
  texts: { position: 'absolute', insetInline: 0, bottom: 20, alignItems: 'center', gap: 6 },
  name: { flexDirection: 'row', gap: 10, marginBottom: 12 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 22,
    paddingBottom: 20,
    paddingHorizontal: SIDE,
  },
  title: { paddingVertical: 12, paddingHorizontal: SIDE },
  folders: { flexDirection: 'row', gap: GAP, paddingVertical: 12, paddingHorizontal: SIDE },
  recipes: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: SIDE },
});
