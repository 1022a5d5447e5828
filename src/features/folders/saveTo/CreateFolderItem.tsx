import { useWindowDimensions, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';

import { getItemSize } from './gridSizes';
import { tileStyles } from './tileStyles';

/** Stands alone in the grid of a person without folders. */
export function CreateFolderItem({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const size = getItemSize(useWindowDimensions().width);
  return (
    <ScaleButton
      scaleAmount={0.95}
      onPress={onPress}
      containerStyle={[tileStyles.tile, { width: size }]}
    >
      <View style={[tileStyles.square, { width: size, height: size }]}>
        <Icon name="Plus" size={24} />
        <View style={tileStyles.border} />
      </View>
      <Title5 numberOfLines={2}>{t('Home.Folders.CreateFolder.FirstFolder')}</Title5>
    </ScaleButton>
  );
}
