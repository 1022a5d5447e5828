import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { IconButton } from '#/ui/icon/IconButton';
import { LoadingWheel } from '#/ui/loading/LoadingWheel';
import { mainTheme } from '#/ui/theme';

import type { ValidationState } from './validation';

const { colors } = mainTheme;

type Props = { validationState: ValidationState; onClearPress?: () => void };

/** What stands at the right end of a validated input. */
export function ValidationAccessory({ validationState, onClearPress }: Props) {
  const { t } = useTranslation();
  switch (validationState) {
    case 'valid':
      return <Icon name="CheckInCircle" fill="transparent" />;
    case 'loading':
      return <LoadingWheel />;
    case 'idle':
      return (
        <IconButton name="Close" accessibilityLabel={t('Actions.Clear')} onPress={onClearPress} />
      );
    case 'invalid':
      return (
        <ScaleButton accessibilityLabel={t('Actions.Clear')} onPress={onClearPress}>
          <View style={styles.clear}>
            <Icon
              name="CloseX"
              size={14}
              stroke={colors.shade_1}
              fill={colors.shade_1}
              strokeWidth={2}
            />
          </View>
        </ScaleButton>
      );
  }
}

const styles = StyleSheet.create({
  clear: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.primary_1,
  },
});
