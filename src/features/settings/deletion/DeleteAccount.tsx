/*
 * Shows the first of two steps for deleting an account: a radio group, and a footer button that
 * leads on to the confirmation. Nothing is deleted here, and the choice is not passed on; it only
 * unlocks the button. That is enough for a single option, but a second one would need its id
 * handed to the next screen.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { type RouteParams, SCREENS } from '#/app/routes';
import { type TextKey, useTranslation } from '#/i18n';
import { pressedByKey } from '#/platform/screen/pressKey';
import { CustomBackButton } from '#/ui/headers/CustomBackButton';
import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';
import { Subtitle3, Title1, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { DeletionFooter } from './DeletionFooter';

const { colors } = mainTheme;
/**
 * A literal constant, so that a key built from it can keep its literal type and be checked as a
 * TextKey.
 */
const TEXTS = 'Settings.Support.Support.DeleteAccount';

type Option = { id: string; title: TextKey };

const OPTIONS: Option[] = [
  { id: 'delete-permanently', title: `${TEXTS}.Options.DeletePermanently.title` },
];

/** The first step to leave for good: to choose what becomes of the account. */
export function DeleteAccount() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<RouteParams>>();
  // Undefined until the first press, so no option is chosen beforehand and the footer button
  // starts disabled. Pressing the chosen option again keeps it, as a radio is not switched off.
  const [chosen, setChosen] = useState<string>();

  // The roles, aria-checked and the space key let screen readers and keyboards use the rows as
  // radios. The chosen style comes later in the array than the plain one, so its border and
  // background colours win.
  return (
    <SafeAreaContainerView>
      <View style={styles.header}>
        <CustomBackButton />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Title1 accessibilityRole="header">{t(`${TEXTS}.title`)}</Title1>
        <StyledPadding height={12} />
        <Subtitle3>{t(`${TEXTS}.Text`)}</Subtitle3>
        <StyledPadding height={32} />
        <View accessibilityRole="radiogroup" style={styles.options}>
          {OPTIONS.map(({ id, title }) => (
            <Pressable
              key={id}
              accessibilityRole="radio"
              aria-checked={id === chosen}
              onPress={() => setChosen(id)}
              {...pressedByKey(' ', () => setChosen(id))}
              style={[styles.option, id === chosen && styles.chosen]}
            >
              <Title4 style={id === chosen && styles.chosenTitle}>{t(title)}</Title4>
            </Pressable>
          ))}
        </View>
      </ScrollView>
      <DeletionFooter
        text={t(`${TEXTS}.ContinueButton`)}
        isEnabled={chosen !== undefined}
        onPress={() => navigation.navigate(SCREENS.SETTINGS.DELETE_ACCOUNT_CONFIRMATION)}
      />
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', paddingVertical: 12, paddingHorizontal: 16 },
  content: { paddingVertical: 12, paddingHorizontal: 24 },
  options: { gap: 12 },
  option: {
    minHeight: 80,
    justifyContent: 'center',
    padding: 20,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  chosen: { borderColor: colors.shade_2, backgroundColor: colors.shade_2 },
  chosenTitle: { color: colors.shade_1 },
});
