import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { Icon } from '#/ui/icon/Icon';
import { getSafeAreaTop } from '#/ui/layout';
import { AnimatedSearchInput } from '#/ui/search/AnimatedSearchInput';
import { Title1, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  title: string;
  searchFieldHint: string;
  filterTitle: string;
  onTitlePress: () => void;
  onFilterPress: () => void;
  onSearch: (text: string) => void;
};

export function ManageCreatorKitchenHeader({
  title,
  searchFieldHint,
  filterTitle,
  onTitlePress,
  onFilterPress,
  onSearch,
}: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: getSafeAreaTop(top) + 18 }]}>
      <UnseenTitle>{title}</UnseenTitle>
      <Pressable accessibilityRole="button" onPress={onTitlePress} style={styles.title}>
        <Title1 style={styles.name}>{title}</Title1>
        <Icon name="ChevronDown" />
      </Pressable>
      <AnimatedSearchInput focused={false} placeholder={searchFieldHint} onSearch={onSearch} />
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        onPress={onFilterPress}
        style={styles.filter}
      >
        <Icon name="FilterArrowUpDown" color={colors.neutral_7} fill={colors.neutral_7} />
        <Title5 style={styles.muted}>{filterTitle}</Title5>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 18, paddingHorizontal: 18 },
  title: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  name: { flexShrink: 1 },
  filter: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  muted: { color: colors.neutral_7 },
});
