import { StyleSheet } from 'react-native';

import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ScaleButton } from './ScaleButton';

const { colors } = mainTheme;

export const ActionStatus = {
  Default: 'default',
  Active: 'active',
  Inactive: 'inactive',
  Disabled: 'disabled',
} as const;
export type ActionStatus = (typeof ActionStatus)[keyof typeof ActionStatus];

type Colours = { backgroundColor: string; textColor: string };

const LOOKS: Record<ActionStatus, Colours> = {
  default: { backgroundColor: colors.shade_2, textColor: colors.shade_1 },
  active: { backgroundColor: colors.primary_1, textColor: colors.shade_1 },
  inactive: { backgroundColor: colors.neutral_3, textColor: colors.shade_1 },
  disabled: { backgroundColor: colors.neutral_3, textColor: colors.neutral_7 },
};

function getButtonStyle(state: ActionStatus, given: Partial<Colours>): Colours {
  const look = LOOKS[state] ?? LOOKS.default;
  return {
    backgroundColor: given.backgroundColor ?? look.backgroundColor,
    textColor: given.textColor ?? look.textColor,
  };
}

type Props = Partial<Colours> & {
  title: string;
  /** The title together with whom it is about, where several rows have the same. */
  accessibilityLabel?: string;
  state: ActionStatus;
  onPress?: () => void;
  /** Dots take the place of the whole pill, in a colour that shows without it. */
  isLoading?: boolean;
};

/** The small button at the end of a row, whose look says how things stand. */
export function ActionStatusButton({
  title,
  accessibilityLabel = title,
  state,
  onPress,
  isLoading = false,
  ...given
}: Props) {
  const { backgroundColor, textColor } = getButtonStyle(state, given);
  return (
    <ScaleButton
      accessibilityLabel={accessibilityLabel}
      aria-busy={isLoading}
      scaleAmount={0.95}
      disabled={isLoading || state === ActionStatus.Disabled}
      onPress={onPress}
      containerStyle={!isLoading && [styles.pill, { backgroundColor }]}
    >
      {isLoading ? (
        <LoadingDots loading color={colors.primary_1} dotSize={12} />
      ) : (
        <Title6 numberOfLines={1} style={{ color: textColor }}>
          {title}
        </Title6>
      )}
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  pill: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 8 },
});
