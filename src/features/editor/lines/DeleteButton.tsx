import { View } from 'react-native';

import { useTranslation } from '#/i18n';
import { keepsFocus } from '#/platform/screen/keepsFocus';
import { isTapTooMany } from '#/ui/buttons/isTapTooMany';
import { IconButton } from '#/ui/icon/IconButton';
import { mainTheme } from '#/ui/theme';

export function DeleteButton({ name, onPress }: { name: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View {...keepsFocus}>
      <IconButton
        name="Delete"
        accessibilityLabel={t('Editor.Delete', { name })}
        size={24}
        fill={mainTheme.colors.primary_1}
        onPress={(event) => isTapTooMany(event) || onPress()}
      />
    </View>
  );
}
