import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { TextButton } from '#/ui/buttons/TextButton';
import { DynamicAsyncButton } from '#/ui/loading/DynamicAsyncButton';
import { FITTING_LINE, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ModalHeader, type ModalHeaderProps } from './ModalHeader';

type Props = ModalHeaderProps &
  Omit<ComponentProps<typeof DynamicAsyncButton>, 'type'> & {
    title: string;
    leftText: string;
    onLeftPress: () => void;
  };

/** The top of a form: the way out, its title, and the button that saves it. */
export function SaveModalHeader({
  height,
  useSafeArea,
  title,
  leftText,
  onLeftPress,
  ...button
}: Props) {
  return (
    <ModalHeader height={height} useSafeArea={useSafeArea}>
      <TextButton
        title={leftText}
        fontName="Subtitle_3"
        color={mainTheme.colors.neutral_7}
        height={44}
        style={styles.left}
        onPress={onLeftPress}
      />
      <Title3 accessibilityRole="header" {...FITTING_LINE} style={styles.title}>
        {title}
      </Title3>
      <DynamicAsyncButton {...button} />
    </ModalHeader>
  );
}

const styles = StyleSheet.create({
  // As wide as the button, so that the title stands in the middle.
  left: { minWidth: 76 },
  title: { flexShrink: 1 },
});
