import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { TextButton } from '#/ui/buttons/TextButton';
import type { IconName } from '#/ui/icon/Icon';
import { IconButton } from '#/ui/icon/IconButton';
import { FITTING_LABEL, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  title: string;
  leftIconName?: IconName;
  onPressLeft?: () => void;
  rightIconName?: IconName;
  /** In place of the right icon. */
  rightText?: string;
  onPressRight?: () => void;
  titleAlign?: 'left' | 'center';
  closeInCircle?: boolean;
};

export function BottomSheetHeader({
  title,
  leftIconName = 'Close',
  onPressLeft,
  rightIconName = 'Close',
  rightText,
  onPressRight,
  titleAlign,
  closeInCircle = false,
}: Props) {
  const hasRightIconOnly = Boolean(onPressRight && !rightText && !onPressLeft);
  const width = closeInCircle ? 36 : 40;

  return (
    <View style={styles.row}>
      {onPressLeft && (
        <View style={{ width }}>
          <HeaderButton name={leftIconName} isInCircle={closeInCircle} onPress={onPressLeft} />
        </View>
      )}
      <Title3
        accessibilityRole="header"
        {...FITTING_LABEL}
        style={[styles.title, { textAlign: titleAlign ?? (hasRightIconOnly ? 'left' : 'center') }]}
      >
        {title}
      </Title3>
      {onPressRight && !!rightText && (
        <View style={styles.rightText}>
          <TextButton title={rightText} onPress={onPressRight} />
        </View>
      )}
      {onPressRight && !rightText && (
        <View style={{ width, alignItems: 'flex-end' }}>
          <HeaderButton name={rightIconName} isInCircle={closeInCircle} onPress={onPressRight} />
        </View>
      )}
      {/* Keeps the title in the middle. */}
      {onPressLeft && !onPressRight && <View style={{ width: 40 }} />}
    </View>
  );
}

type ButtonProps = { name: IconName; isInCircle: boolean; onPress: () => void };

function HeaderButton({ name, isInCircle, onPress }: ButtonProps) {
  const { t } = useTranslation();
  const label = name.startsWith('Close') ? t('GroceryListScreen.dismiss') : undefined;
  return (
    <IconButton
      name={name}
      accessibilityLabel={label}
      size={isInCircle ? 20 : 24}
      onPress={onPress}
      style={isInCircle && styles.circle}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 18 },
  title: { flex: 1 },
  rightText: { minWidth: 40, alignItems: 'flex-start' },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: mainTheme.colors.neutral_1,
  },
});
