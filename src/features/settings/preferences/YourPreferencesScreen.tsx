import { ScrollView, StyleSheet } from 'react-native';

import { SCREENS } from '#/app/routes';
import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';
import { type MenuSection, SettingsMenuSection } from '#/ui/menus/SettingsMenuSection';

const { SETTINGS } = SCREENS;

const MENU: MenuSection[] = [
  {
    items: [
      {
        title: 'Settings.Account.YourPreferences.Item1.title',
        iconName: 'MenuCard',
        navigationPath: SETTINGS.DIET_PREFERENCES,
      },
      {
        title: 'Settings.Account.YourPreferences.Item2.title',
        iconName: 'ArrowInCircle',
        navigationPath: SETTINGS.UNIT_PREFERENCES,
      },
      {
        title: 'Settings.Account.YourPreferences.Item4.title',
        iconName: 'DollarSignCircle',
        navigationPath: SETTINGS.CURRENCY_PREFERENCES,
      },
      {
        title: 'Settings.Account.YourPreferences.Item3.title',
        iconName: 'HeartEmpty',
        navigationPath: SETTINGS.NUTRITION_PREFERENCES,
      },
      {
        title: 'Settings.Support.LanguageSelect.title',
        iconName: 'networkIcon',
        navigationPath: SETTINGS.LANGUAGE_SELECT,
      },
    ],
  },
];

export const YourPreferencesScreen = () => (
  <SafeAreaContainerView omitTopPadding>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <SettingsMenuSection menuSections={MENU} />
      <StyledPadding height={20} />
    </ScrollView>
  </SafeAreaContainerView>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: 24 } });
