/*
 * Shows an icon, a title and a list of instructions, with a checkbox and a button that stay below
 * the scrolling part. The texts, the checkbox state and the main action come from the caller, so
 * the same layout serves different introductions. The screen itself only handles closing, by going
 * back in the navigation, and the haptic that goes with its buttons.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { triggerHaptic } from '#/platform/device/haptics';
import { pressedByKey } from '#/platform/screen/pressKey';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { SafeAreaContainerView } from '#/ui/layout';
import { Body3, Subtitle4, Title2, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  headerIcon: IconName;
  headerTitle: string;
  /**
   * The titles serve as React keys, so no two in one list may be the same.
   */
  instructions: { icon: IconName; title: string; subtitle: string }[];
  checkboxText: string;
  /**
   * The box shows this value and holds none of its own; a press changes nothing until the caller
   * passes a new one.
   */
  isChecked: boolean;
  onCheckboxPress: () => void;
  buttonText: string;
  onButtonPress: () => void;
};

/** Explains something before it starts, until the person has seen enough of it. */
export function InfoScreen({
  headerIcon,
  headerTitle,
  instructions,
  checkboxText,
  isChecked,
  onCheckboxPress,
  buttonText,
  onButtonPress,
}: Props) {
  const { goBack } = useNavigation();
  // Wraps an action into a press handler: the haptic comes first, then the action without the
  // press event as an argument. The outer call happens while rendering, the inner one at the
  // press.
  const withHaptic = (action: () => void) => () => {
    triggerHaptic('medium');
    action();
  };
  // The checkbox gets its action twice, once for a press and once for the space key, and goes
  // without the haptic wrapper. Its `hitSlop` of 10 makes the target larger than the small box and
  // text. The last part lies outside the scroll view, so long instructions can't push the button
  // off the screen.
  return (
    <SafeAreaContainerView hasPaddingBottom>
      <View style={styles.top}>
        <HeaderRoundIconButton name="Close" onPress={withHaptic(goBack)} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Icon name={headerIcon} size={128} />
        <Title2 accessibilityRole="header" style={styles.title}>
          {headerTitle}
        </Title2>
        {instructions.map(({ icon, title, subtitle }) => (
          <View key={title} style={styles.instruction}>
            <Icon name={icon} size={36} />
            <View style={styles.texts}>
              <Title4>{title}</Title4>
              <Body3 style={styles.subtitle}>{subtitle}</Body3>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.bottom}>
        <Pressable
          accessibilityRole="checkbox"
          aria-checked={isChecked}
          onPress={onCheckboxPress}
          {...pressedByKey(' ', onCheckboxPress)}
          hitSlop={10}
          style={styles.checkbox}
        >
          <View style={[styles.box, isChecked && styles.ticked]}>
            {isChecked && <Icon name="CheckInSquare" size={24} />}
          </View>
          <Subtitle4>{checkboxText}</Subtitle4>
        </Pressable>
        <LinearGradientActionButton
          type="full"
          text={buttonText}
          onPress={withHaptic(onButtonPress)}
        />
      </View>
    </SafeAreaContainerView>
  );
}

/**
 * The tick is 24 wide, as is the box. With the border of 1 only 22 would remain inside, so the
 * ticked box drops its border and the icon fills it. The texts take `flex: 1` to wrap beside their
 * icon.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'flex-start', paddingVertical: 12, paddingHorizontal: 18 },
  content: { alignItems: 'center', gap: 28, paddingBottom: 24, paddingHorizontal: 27 },
  title: { textAlign: 'center' },
  instruction: { alignSelf: 'stretch', flexDirection: 'row', gap: 16 },
  texts: { flex: 1, gap: 4 },
  subtitle: { color: colors.neutral_7 },
  bottom: { gap: 20, paddingTop: 12, paddingHorizontal: 18 },
  checkbox: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    width: 24,
    height: 24,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.neutral_6,
  },
  ticked: { borderWidth: 0 },
});
