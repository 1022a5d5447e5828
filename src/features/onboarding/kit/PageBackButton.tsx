/*
 * Draws the round back button at `customBackButtonSize`, the same constant that `BasePage` uses
 * for the blank in its place, so both change together.
 */
import { customBackButtonSize } from '#/ui/headers/CustomBackButton';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export const PageBackButton = ({ onPress }: { onPress: () => void }) => (
  <HeaderRoundIconButton
    name="ChevronLeft"
    size={customBackButtonSize}
    iconColor={colors.neutral_7}
    backgroundColor={colors.neutral_1}
    style={{ borderWidth: 0 }}
    onPress={onPress}
  />
);
