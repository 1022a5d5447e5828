import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { type PlainSheetName, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { type TextKey, useTranslation } from '#/i18n';
import type { IconName } from '#/ui/icon/Icon';
import { StyledLine, StyledPadding } from '#/ui/layout';
import { Title2 } from '#/ui/text';

import { SettingsMenuRow } from './SettingsMenuRow';

export type MenuItem = {
  title: TextKey;
  iconName: IconName;
  /** The route that the row opens. */
  navigationPath?: string;
  /** A text `headerTitle` among them is a text key. */
  navigationParams?: Record<string, unknown>;
  /** The sheet that a row without a route opens. */
  bottomSheetKey?: PlainSheetName;
  reviewCount?: number;
  /** How things stand, before the row's end. */
  trailingText?: TextKey;
};

export type MenuSection = { sectionTitle?: TextKey; items: MenuItem[] };

/** The grouped rows of the settings screens. */
export function SettingsMenuSection({ menuSections }: { menuSections: MenuSection[] }) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useAppDispatch();

  function open({ navigationPath, navigationParams, bottomSheetKey }: MenuItem) {
    if (navigationPath) {
      const title = navigationParams?.headerTitle;
      const translated = typeof title === 'string' && { headerTitle: t(title as TextKey) };
      navigation.navigate(
        navigationPath,
        navigationParams && { ...navigationParams, ...translated },
      );
    } else if (bottomSheetKey) {
      dispatch(setActiveSheet({ sheet: bottomSheetKey }));
    }
  }

  return menuSections.map(({ sectionTitle, items }, section) => (
    <View key={section} style={styles.section}>
      {sectionTitle && (
        <>
          <Title2 accessibilityRole="header">{t(sectionTitle)}</Title2>
          <StyledPadding height={12} />
        </>
      )}
      {items.map((item, position) => (
        <View key={item.title}>
          {position > 0 && <StyledLine />}
          <SettingsMenuRow item={item} onPress={() => open(item)} />
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({ section: { paddingBottom: 20 } });
