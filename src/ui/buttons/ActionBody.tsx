import { StyleSheet, View, type ViewStyle } from 'react-native';

import { exhaustiveCheck } from '#/core/exhaustiveCheck';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { StyledPadding } from '#/ui/layout';
import { Subtitle4, Title3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export type ActionButtonType =
  'action_black' | 'action_pill_black' | 'action_pill_1' | 'action_pill_3';

export type ActionLook = {
  title: string;
  type: ActionButtonType;
  width?: number;
  height?: number;
  disabled?: boolean;
  iconName?: IconName;
  /** Lets "action_pill_black" draw its icon. */
  showLeadingIcon?: boolean;
  iconColor?: string;
  titleTypography?: 'title5' | 'title3';
};

export function ActionBody(props: ActionLook) {
  const { iconName, iconColor } = props;
  return (
    <View style={[styles.body, bodyStyle(props)]}>
      {iconName && hasLeadingIcon(props) && (
        <>
          <Icon name={iconName} color={iconColor} fill={iconColor} />
          <StyledPadding width={12} />
        </>
      )}
      {actionTitle(props)}
    </View>
  );
}

function hasLeadingIcon({ type, iconName, showLeadingIcon }: ActionLook): boolean {
  if (!iconName) return false;
  return type === 'action_pill_3' || (type === 'action_pill_black' && showLeadingIcon === true);
}

function bodyStyle(props: ActionLook): ViewStyle {
  const { type, width, height, disabled, iconName } = props;
  const isSized = width !== undefined || height !== undefined;
  const content = (paddingVertical: number, paddingHorizontal: number): ViewStyle => ({
    alignSelf: 'flex-start',
    paddingVertical,
    paddingHorizontal,
  });
  switch (type) {
    case 'action_black':
      return {
        backgroundColor: disabled ? colors.neutral_3 : colors.shade_2,
        borderRadius: 10,
        ...(isSized ? { width, minHeight: height } : content(16, 30)),
      };
    case 'action_pill_black': {
      const withIcon = hasLeadingIcon(props);
      return {
        backgroundColor: colors.shade_2,
        borderRadius: 40,
        flexDirection: withIcon ? 'row' : 'column',
        ...(isSized ? { width, minHeight: height } : content(16, withIcon ? 28 : 36)),
      };
    }
    case 'action_pill_1':
      return {
        backgroundColor: colors.neutral_1,
        borderRadius: 19,
        borderWidth: 1,
        borderColor: colors.neutral_2,
        ...(width === undefined ? content(8, 15) : { width, paddingVertical: 7 }),
      };
    case 'action_pill_3':
      return {
        backgroundColor: colors.neutral_1,
        borderRadius: 29,
        borderWidth: 1,
        borderColor: colors.neutral_3,
        flexDirection: 'row',
        ...(width === undefined
          ? { ...content(8, 24), ...(iconName && { paddingLeft: 28, paddingRight: 29 }) }
          : { width, paddingVertical: 12 }),
      };
    default:
      return exhaustiveCheck(type, `Unknown button type = ${type}`);
  }
}

function actionTitle({ type, title, titleTypography }: ActionLook) {
  if (type === 'action_pill_1') {
    return <Subtitle4 style={[styles.title, styles.red]}>{title}</Subtitle4>;
  }
  const isLarge = titleTypography === 'title3';
  if (type === 'action_pill_3') {
    return isLarge ? (
      <Title3 style={[styles.title, styles.light]}>{title}</Title3>
    ) : (
      <Title5 style={styles.title}>{title}</Title5>
    );
  }
  const Title = titleTypography === 'title5' ? Title5 : Title3;
  return <Title style={[styles.title, styles.light]}>{title}</Title>;
}

const styles = StyleSheet.create({
  body: { maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, textAlign: 'center' },
  red: { color: colors.primary_1 },
  light: { color: colors.shade_1 },
});
