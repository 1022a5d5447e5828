import { Pressable, StyleSheet } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

type Props = { isGridView: boolean; onSwitch: (isGridView: boolean) => void };

/** Changes between rows and tiles. */
export function GridViewSwitch({ isGridView, onSwitch }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={t('Common.Controls.GridView')}
      aria-checked={isGridView}
      hitSlop={12}
      onPress={() => onSwitch(!isGridView)}
      style={styles.switch}
    >
      <Icon
        name={isGridView ? 'ListView' : 'GridView'}
        size={24}
        fill={isGridView ? mainTheme.colors.neutral_7 : 'transparent'}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ switch: { alignSelf: 'flex-end' } });
