import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useTranslation } from '#/i18n';
import { mainTheme } from '#/ui/theme';

import { MARGIN, SIDE, useKitchenSizes } from './kitchenSizes';
import { PinnedBar, type PinnedBarProps } from './PinnedBar';
import { SectionTitle } from './SectionTitle';

const { colors } = mainTheme;

/** How far the list scrolls on until the line below the folders' title is all there. */
const LINE_FADE = 100;

type Props = {
  scrollY: SharedValue<number>;
  /** Height of what stands above. */
  offset: number;
  /** Without it the titles scroll away like all else. */
  isPinned: boolean;
  /** The folders; null leaves their section out. */
  carousel: ReactNode;
  onPressFolderHeader?: () => void;
  onPressRecipeHeader?: () => void;
};

/** The titles stay in view; the folders scroll away under the first of them. */
export function KitchenHeader({
  scrollY,
  offset,
  isPinned,
  carousel,
  onPressFolderHeader,
  onPressRecipeHeader,
}: Props) {
  const { t } = useTranslation();
  const sizes = useKitchenSizes();
  const Bar = isPinned ? PinnedBar : LooseBar;
  const line = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, (scrollY.get() - offset) / LINE_FADE)),
  }));
  return (
    <>
      {carousel && (
        <>
          <Bar scrollY={scrollY} from={offset} top={0} level={2}>
            <View style={[styles.bar, { height: sizes.foldersTitle }]}>
              <SectionTitle title={t('Home.Folders.title')} onPress={onPressFolderHeader} />
              {isPinned && <Animated.View style={[styles.line, line]} />}
            </View>
          </Bar>
          <View style={styles.bleed}>{carousel}</View>
        </>
      )}
      <Bar
        scrollY={scrollY}
        from={carousel ? offset + sizes.carousel : offset}
        top={carousel ? sizes.foldersTitle : 0}
        level={1}
      >
        <View style={[styles.bar, styles.recipes]}>
          <SectionTitle title={t('Home.Recipes.title')} onPress={onPressRecipeHeader} />
        </View>
      </Bar>
    </>
  );
}

const LooseBar = ({ children }: PinnedBarProps) => children;

const styles = StyleSheet.create({
  bleed: { marginHorizontal: -MARGIN },
  bar: { marginHorizontal: -MARGIN, backgroundColor: colors.background },
  recipes: { paddingVertical: 12 },
  line: {
    position: 'absolute',
    bottom: 0,
    left: SIDE,
    right: SIDE,
    height: 1,
    backgroundColor: colors.neutral_3,
  },
});
