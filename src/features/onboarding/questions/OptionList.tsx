/*
 * Lays out the options of a question as a scrolling column of buttons that enter one after the
 * other. It keeps no selection: the caller passes what is chosen and hears of each press.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { IconName } from '#/ui/icon/Icon';

import { CustomButton } from '../kit/CustomButton';
import { buttonsEnteringAnimationCascadeDelayMs, onboardingStyles } from './optionLayout';

/**
 * All fields but the value are spread onto the button, so their names have to match its props.
 */
type Option<Answer> = {
  value: Answer;
  text: string;
  svgImageIcon?: IconName;
  pngImageIcon?: number;
};

type Props<Answer> = {
  options: Option<Answer>[];
  /**
   * A question with one answer passes an array of none or one.
   */
  chosen: readonly Answer[];
  isOnlyOne?: boolean;
  onOptionPress: (value: Answer) => void;
  contentStyle?: StyleProp<ViewStyle>;
  /** Below the answers. */
  children?: ReactNode;
};

/** The answers to a question, one after the other. */
export function OptionList<Answer extends string>({
  options,
  chosen,
  isOnlyOne = false,
  onOptionPress,
  contentStyle,
  children,
}: Props<Answer>) {
  // The value is also the key, so it has to be unique among the options. Positions 0, 1 and 2
  // enter after 0, 50 and 100 ms.
  return (
    <ScrollView
      role={isOnlyOne ? 'radiogroup' : 'group'}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[onboardingStyles.flatListWithButtons, styles.content, contentStyle]}
    >
      {options.map(({ value, ...look }, position) => (
        <CustomButton
          key={value}
          {...look}
          isOnlyChoice={isOnlyOne}
          isSelected={chosen.includes(value)}
          enteringAnimationDelayMs={position * buttonsEnteringAnimationCascadeDelayMs}
          onPress={() => onOptionPress(value)}
        />
      ))}
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 24 } });
