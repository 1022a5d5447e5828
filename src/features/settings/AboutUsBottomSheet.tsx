/*
 * Shows a text about the team's app, its version and the update in use, in a sheet that opens
 * under the name 'ABOUT_US'.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n';
import { appVersion } from '#/platform/device/appInfo';
import { runtimeVersion, updateId } from '#/platform/services/updates';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { Subtitle3, Title2 } from '#/ui/text';

/**
 * Worked out once, when the module loads. An update id is cut to its first 8 characters, so
 * 'abcdef12-3456' reads 'OTA: abcdef12'; without one the runtime version is shown, and without
 * that 'N/A'.
 */
const UPDATE = `OTA: ${updateId?.slice(0, 8) ?? runtimeVersion ?? 'N/A'}`;

export function AboutUsBottomSheet() {
  const { t } = useTranslation();
  const { frame } = useNamedSheet('ABOUT_US');
  return (
    <CommonBottomSheet {...frame} shouldShowIndicator>
      <View style={styles.column}>
        <Title2 accessibilityRole="header">{t('Settings.Support.AboutUs.title')}</Title2>
        <Subtitle3 style={styles.thanks}>{t('Settings.Support.AboutUs.Text')}</Subtitle3>
        <Subtitle3>
          {t('Settings.Support.AboutUs.Version', { version: appVersion ?? '0.0.0' })}
        </Subtitle3>
        <Subtitle3>{UPDATE}</Subtitle3>
      </View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16, paddingHorizontal: 24 },
  thanks: { alignSelf: 'stretch' },
});
