import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';

import { getProfileBannerSaveTitleKey } from './bannerStorage';
import { CropScreen, type CropScreenProps } from './CropScreen';

type Props = CropScreenProps & {
  /** A window of its own, or a layer over a parent that is one already and has the back button. */
  presentation?: 'modal' | 'overlay';
};

/** Where the person chooses which part of a photo becomes the banner. */
export function ProfileBannerSaveModal({ presentation = 'modal', ...screen }: Props) {
  const { t } = useTranslation();
  // What was learned of one photo, such as that it can't be read, says nothing of the next.
  const content = <CropScreen key={screen.asset.uri} {...screen} />;
  return presentation === 'overlay' ? (
    <View style={styles.layer}>{content}</View>
  ) : (
    <ModalLayer
      label={t(getProfileBannerSaveTitleKey(screen.saveSource))}
      isLikeScreen
      onBack={screen.onClose}
    >
      {content}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 5 } });
