/*
 * Draws a centred title and subtitle with up to two buttons below them, each part only when its
 * props are given. It knows nothing of imports: callers hand over texts, handlers and looks. The
 * two exported presets hold the looks that the import outcomes use, so that their buttons match
 * wherever they appear.
 */
import { StyleSheet, View } from 'react-native';

import { ActionButton, type ActionButtonType } from '#/ui/buttons/ActionButton';
import type { IconName } from '#/ui/icon/Icon';
import { Subtitle4, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/**
 * Both presets take their typography from here, so the two buttons have titles of the same kind
 * when they stand together.
 */
export const IMPORT_OUTCOME_CTA_TITLE_TYPOGRAPHY = 'title5';

/**
 * The const assertion keeps the literal types, which the button type, icon and typography props
 * ask for; plain strings wouldn't compile. Callers hand the fields over one by one, since
 * titleTypography isn't the name of a prop here and would be lost in a spread.
 */
export const SEE_WHY_BUTTON_PROPS = {
  actionButtonType: 'action_pill_black',
  actionIconName: 'MenuCard',
  titleTypography: IMPORT_OUTCOME_CTA_TITLE_TYPOGRAPHY,
} as const;

export const REPORT_MISSING_INFO_BUTTON_PROPS = {
  actionButtonType: 'action_pill_3',
  actionIconName: 'ExclamationCircle',
  titleTypography: IMPORT_OUTCOME_CTA_TITLE_TYPOGRAPHY,
} as const;

type TitleTypography = 'title3' | 'title5';

type Props = {
  title?: string;
  subtitle?: string;
  /**
   * Doubles as the name of a style below, so a new size needs a style of the same name.
   */
  size?: 'default' | 'compact';
  /**
   * Colours the title alone; the subtitle stays neutral_7.
   */
  titleColor?: string;
  /** A button shows when it has both a title and something to do. */
  actionTitle?: string;
  onActionPress?: () => void;
  actionButtonType?: ActionButtonType;
  actionIconName?: IconName;
  actionTitleTypography?: TitleTypography;
  secondaryActionTitle?: string;
  onSecondaryActionPress?: () => void;
  /**
   * The second button passes on no icon colour, whatever its type, while the first sets one for
   * the black pill.
   */
  secondaryActionButtonType?: ActionButtonType;
  secondaryActionIconName?: IconName;
  secondaryActionTitleTypography?: TitleTypography;
};

/** Stands where a recipe has no ingredients or no directions. */
export function RecipeSectionEmptyState({
  title,
  subtitle,
  size = 'default',
  titleColor = colors.neutral_7,
  actionTitle,
  onActionPress,
  actionButtonType = 'action_pill_black',
  actionIconName,
  actionTitleTypography,
  secondaryActionTitle,
  onSecondaryActionPress,
  secondaryActionButtonType = 'action_pill_3',
  secondaryActionIconName,
  secondaryActionTitleTypography,
}: Props) {
  return (
    <View style={[styles.box, styles[size]]}>
      {title && <Title3 style={[styles.text, { color: titleColor }]}>{title}</Title3>}
      {subtitle && <Subtitle4 style={[styles.text, styles.subtitle]}>{subtitle}</Subtitle4>}
      {actionTitle && onActionPress && (
        <View style={styles.primary}>
          <ActionButton
            type={actionButtonType}
            title={actionTitle}
            iconName={actionIconName}
            showLeadingIcon={Boolean(actionIconName)}
            iconColor={actionButtonType === 'action_pill_black' ? colors.shade_1 : undefined}
            titleTypography={actionTitleTypography}
            onPress={onActionPress}
          />
        </View>
      )}
      {secondaryActionTitle && onSecondaryActionPress && (
        <View style={styles.secondary}>
          <ActionButton
            type={secondaryActionButtonType}
            title={secondaryActionTitle}
            iconName={secondaryActionIconName}
            showLeadingIcon={Boolean(secondaryActionIconName)}
            titleTypography={secondaryActionTitleTypography}
            onPress={onSecondaryActionPress}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The sums noted at the margins are those of the default size, whose gap is 12: 12 + 28 = 40 and
 * 12 + 4 = 16. The compact size has a gap of 8, which gives 36 and 12.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
  default: { width: '100%', minHeight: 240, gap: 12 },
  compact: { width: 392, maxWidth: '100%', height: 136, gap: 8 },
  text: { textAlign: 'center' },
  subtitle: { color: colors.neutral_7 },
  // Together with the gap: 40 below the texts and 16 between the buttons.
  primary: { marginTop: 28 },
  secondary: { marginTop: 4 },
});
