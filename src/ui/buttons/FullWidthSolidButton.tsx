import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/ui/icon/Icon';
import { useResponsive } from '#/ui/layout';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { FITTING_LABEL, Title3, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ScaleButton } from './ScaleButton';

const { colors, typography } = mainTheme;

type Kind = 'default' | 'primary' | 'custom';

type Props = {
  text: string;
  type?: Kind;
  onPress?: () => void;
  borderRadius?: number;
  /** Used by "custom", as is `borderColor`. */
  backgroundColor?: string;
  borderColor?: string;
  iconName?: IconName;
  iconSize?: number;
  iconGap?: number;
  hasBorder?: boolean;
  isPressable?: boolean;
  isLoading?: boolean;
};

export function FullWidthSolidButton({
  text,
  type = 'default',
  onPress,
  borderRadius = 27.5,
  backgroundColor,
  borderColor = colors.neutral_3,
  iconName,
  iconSize = 29,
  iconGap = 28,
  hasBorder = true,
  isPressable = true,
  isLoading = false,
}: Props) {
  const { isTablet } = useResponsive();
  const fill = { default: colors.shade_2, primary: colors.primary_1, custom: backgroundColor }[
    type
  ];
  const customBorder = hasBorder ? borderColor : undefined;
  const activeColor = type === 'custom' ? colors.shade_2 : colors.shade_1;
  const labelColor = isPressable ? activeColor : colors.neutral_7;
  const Label = iconName ? Title4 : Title3;
  return (
    <ScaleButton
      accessibilityLabel={text}
      aria-busy={isLoading}
      scaleAmount={0.95}
      disabled={!isPressable || isLoading}
      onPress={onPress}
      containerStyle={[
        styles.body,
        {
          width: isTablet ? '90%' : '100%',
          borderRadius,
          gap: iconName ? iconGap : 0,
          backgroundColor: isPressable ? fill : colors.neutral_3,
          borderWidth: hasBorder ? 1 : 0,
          borderColor: type === 'custom' ? customBorder : colors.shade_5,
        },
      ]}
    >
      {isLoading ? (
        <View
          style={[styles.dots, { height: typography[iconName ? 'title4' : 'title3'].lineHeight }]}
        >
          <LoadingDots loading color={colors.shade_1} />
        </View>
      ) : (
        <>
          {iconName && <Icon name={iconName} size={iconSize} fill={labelColor} />}
          <Label {...FITTING_LABEL} style={[styles.label, { color: labelColor }]}>
            {text}
          </Label>
        </>
      )}
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  body: {
    alignSelf: 'center',
    minHeight: 56,
    flexDirection: 'row',
    paddingVertical: 4,
    paddingHorizontal: 12,
  },
  dots: { justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
});
