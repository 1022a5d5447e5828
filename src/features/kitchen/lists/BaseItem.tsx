import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { IconButton } from '#/ui/icon/IconButton';
import { Subtitle4, Title5 } from '#/ui/text';
import { colors } from '#/ui/theme';

/** Whether somebody with this role in a folder gets the actions of its rows. */
export const isManagingRole = (role = '') => ['admin', 'editor', 'owner'].includes(role);

type Props = {
  leftItem: ReactNode;
  title: string | undefined;
  description?: string;
  onPress: () => void;
  /** Adds a more button for those whose `userRole` lets them manage the row. */
  onMorePress?: () => void;
  userRole?: string;
  /** Stands at the end of the row, before that button. */
  children?: ReactNode;
};

/** A row for a recipe or a folder. */
export function BaseItem({
  leftItem,
  title,
  description,
  onPress,
  onMorePress,
  userRole,
  children,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.item}>
        <ScaleButton scaleAmount={0.95} onPress={onPress} containerStyle={styles.button}>
          {leftItem}
          <View style={styles.texts}>
            <Title5 numberOfLines={1}>{title}</Title5>
            {!!description && (
              <Subtitle4 numberOfLines={1} style={styles.description}>
                {description}
              </Subtitle4>
            )}
          </View>
        </ScaleButton>
      </View>
      {children}
      {onMorePress && isManagingRole(userRole) && (
        <IconButton
          name="MoreMiddleGrey"
          accessibilityLabel={t('Common.Controls.MoreName', { name: title })}
          size={24}
          touchOpacity={0.3}
          onPress={onMorePress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  item: { flex: 1 },
  button: { flexDirection: 'row', justifyContent: 'flex-start', gap: 16 },
  texts: { flex: 1, gap: 4 },
  description: { color: colors.neutral_7 },
});
