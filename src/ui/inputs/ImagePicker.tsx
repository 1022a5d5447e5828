import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { ActionButton } from '#/ui/buttons/ActionButton';
import { BaseImage } from '#/ui/media/BaseImage';

type Props = {
  /** Null shows the empty picture; left out, only the button shows. */
  source?: MediaItem | null;
  imageContainerStyle?: StyleProp<ViewStyle>;
  onAddPress: () => void;
  /** Draws the empty picture. */
  renderDefault?: () => ReactNode;
  showActionButton?: boolean;
};

/** A picture with the button to add or change it. Picking is its owner's business. */
export function ImagePicker({
  source,
  imageContainerStyle,
  onAddPress,
  renderDefault,
  showActionButton = true,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={{ alignItems: 'center', gap: 16 }}>
      {source !== undefined && (
        <BaseImage
          mediaItem={source}
          size={200}
          style={imageContainerStyle}
          renderDefault={renderDefault}
        />
      )}
      {showActionButton && (
        <ActionButton
          type="action_pill_3"
          title={t(source === null ? 'ImagePicker.AddPhoto' : 'ImagePicker.ChangePhoto')}
          iconName={source === null ? 'Camera' : 'Swap'}
          onPress={onAddPress}
        />
      )}
    </View>
  );
}
