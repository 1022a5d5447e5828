/*
 * Draws the header of the creators screen: a row with back, title and search, and two tabs below
 * it. It keeps no selected index of its own. A press only reports its index through onTabPress,
 * and the tabs follow indexDecimal, which changes as the pages scroll.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { TabsBar } from '#/features/recipe';
import { useTranslation } from '#/i18n';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { GRID_SIDE } from '../grid/useCreatorGridListData';

const { colors, shadows } = mainTheme;

type Props = {
  onSearchPress: () => void;
  /**
   * Indexes follow the order of the texts below, 0 for Explore and 1 for Following, so the pages
   * must be laid out in that order too.
   */
  onTabPress: (index: number) => void;
  /** The position of the tabs' content: 0 for the first, 1 for the second. */
  indexDecimal: SharedValue<number>;
};

export function CreatorsTabBar({ onSearchPress, onTabPress, indexDecimal }: Props) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <HeaderRoundIconButton name="ChevronLeft" onPress={goBack} />
        <Title1 accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {t('Creator.Main.title')}
        </Title1>
        <HeaderRoundIconButton
          name="Search"
          iconSize={20}
          accessibilityLabel={t('Creator.Main.Search.title')}
          onPress={onSearchPress}
        />
      </View>
      <TabsBar
        texts={[t('Creator.Main.Explore'), t('Creator.Main.Following.title')]}
        interpolatesInput={indexDecimal}
        onTabPress={onTabPress}
        marginHorizontal={GRID_SIDE}
      />
    </View>
  );
}

/**
 * The zIndex keeps the bar's shadow above the pages, which come later and would otherwise paint
 * over it. The title's flex takes the room left in the row and so holds the search button at the
 * far side.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    gap: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: GRID_SIDE },
  title: { flex: 1 },
});
