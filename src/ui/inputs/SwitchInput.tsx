import { Switch, type SwitchProps } from 'react-native';

import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = Omit<SwitchProps, 'value' | 'onValueChange'> & {
  value: boolean;
  onValueChange: (isOn: boolean) => void;
};

export function SwitchInput({ value, ...props }: Props) {
  const thumbColor = value ? colors.shade_1 : colors.neutral_1;
  const look = {
    trackColor: { true: colors.primary_1, false: colors.neutral_5 },
    thumbColor,
    // A browser takes the colour of a thumb that is on from here.
    activeThumbColor: props.thumbColor ?? thumbColor,
  };
  return <Switch {...look} {...props} value={value} />;
}
