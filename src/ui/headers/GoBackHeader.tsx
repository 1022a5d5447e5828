import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { StyledHeader, StyledPadding } from '#/ui/layout';
import { FITTING_LABEL, Title2, Title4 } from '#/ui/text';

import { customBackButtonSize } from './CustomBackButton';
import { HeaderRoundIconButton } from './HeaderRoundIconButton';

type Props = {
  title: string;
  type?: 'default' | 'transparent' | 'title_left';
  rightButton?: ReactElement;
  /** Used by "title_left". */
  isTitleLarge?: boolean;
};

/** A screen's own header with a button that goes back. */
export function GoBackHeader({
  title,
  type = 'default',
  rightButton,
  isTitleLarge = false,
}: Props) {
  const { goBack } = useNavigation();
  const counterweight = <StyledPadding width={customBackButtonSize} />;

  if (type === 'transparent') {
    return (
      <StyledHeader backgroundColor="transparent" isBorderBottom={false}>
        <HeaderRoundIconButton name="BackArrow" onPress={goBack} />
        {rightButton && <StyledPadding width={20} />}
        <Title4 accessibilityRole="header" {...FITTING_LABEL} style={styles.between}>
          {title}
        </Title4>
        {rightButton ?? counterweight}
      </StyledHeader>
    );
  }
  if (type === 'title_left') {
    const Title = isTitleLarge ? Title2 : Title4;
    return (
      <StyledHeader isBorderBottom={false}>
        <View style={styles.start}>
          <HeaderRoundIconButton name="ChevronLeft" onPress={goBack} />
          {title !== '' && (
            <Title accessibilityRole="header" {...FITTING_LABEL} style={styles.title}>
              {title}
            </Title>
          )}
        </View>
        {rightButton}
      </StyledHeader>
    );
  }
  return (
    <StyledHeader>
      <HeaderRoundIconButton name="ChevronLeft" onPress={goBack} />
      <Title4 accessibilityRole="header" {...FITTING_LABEL} style={styles.between}>
        {title}
      </Title4>
      {counterweight}
    </StyledHeader>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  between: { flexShrink: 1, marginHorizontal: 8, textAlign: 'center' },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
