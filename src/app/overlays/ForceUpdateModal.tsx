import { StyleSheet, View } from 'react-native';

import { APP_STORE_LINK, PLAY_STORE_LINK } from '#/core/appLinks';
import { openUrl } from '#/platform/device/links';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { isIos } from '#/ui/layout';
import { Body3, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BlockingWindow } from './BlockingWindow';

const { colors } = mainTheme;

type Props = { visible: boolean; minVersion: string };

const TITLE = 'Update Required';
const TEXT =
  'A new version of the app is required to continue. Please update to the latest version.';

/** There is no way past it: it has no close button and ignores the back button. */
export function ForceUpdateModal({ visible, minVersion }: Props) {
  return (
    <BlockingWindow label={TITLE} visible={visible} animationType="fade">
      <View style={styles.card}>
        <Title3 accessibilityRole="header" style={styles.text}>
          {TITLE}
        </Title3>
        <Body3 style={styles.text}>
          {minVersion ? `${TEXT}\n(Minimum required: v${minVersion})` : TEXT}
        </Body3>
        <SolidButton
          type="big"
          text="Update Now"
          onPress={() => openUrl(isIos ? APP_STORE_LINK : PLAY_STORE_LINK)}
        />
      </View>
    </BlockingWindow>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 400,
    gap: 16,
    padding: 24,
    borderRadius: 20,
    backgroundColor: colors.shade_1,
  },
  text: { textAlign: 'center' },
});
