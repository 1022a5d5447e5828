import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { AppLanguageCode } from '#/i18n/languages';
import { SheetScrollView } from '#/ui/sheets/SheetScroll';
import { mainTheme } from '#/ui/theme';
import { APP_LANGUAGE_OPTIONS } from './appLanguages';
import { LanguageRow } from './LanguageRow';

const { colors } = mainTheme;

type Props = {
  selectedLanguage: string | undefined;
  onLanguagePress: (code: AppLanguageCode) => void;
  useBottomSheetScroll?: boolean;
};

export function LanguageSelectList({
  selectedLanguage,
  onLanguagePress,
  useBottomSheetScroll = false,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const Scroll = useBottomSheetScroll ? SheetScrollView : ScrollView;
  return (
    <Scroll
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: Math.max(40, bottom + 12) }]}
    >
      <View accessibilityRole="radiogroup" style={styles.card}>
        {APP_LANGUAGE_OPTIONS.map(({ key }, position) => (
          <View key={key}>
            {position > 0 && <View style={styles.line} />}
            <LanguageRow
              code={key}
              isSelected={key === selectedLanguage}
              onPress={() => onLanguagePress(key)}
            />
          </View>
        ))}
      </View>
    </Scroll>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingHorizontal: 12 },
  card: {
    overflow: 'hidden',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  line: { height: 1, marginLeft: 66, backgroundColor: colors.neutral_3 },
});
