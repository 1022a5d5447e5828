import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RouteParams } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { WebPage } from '#/platform/screen/WebPage';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { IconButton } from '#/ui/icon/IconButton';
import { SafeAreaContainerView } from '#/ui/layout';
import { mainTheme } from '#/ui/theme';

import { AddressField } from './AddressField';
import { contentFilterScript } from './contentFilterScript';
import { Notice } from './Notice';
import { SaveButton } from './SaveButton';
import { useBrowser } from './useBrowser';
import { useSaveRecipe } from './useSaveRecipe';

const { colors } = mainTheme;

/** Browses the web for recipes and saves the one on screen. */
export function BrowserViewer() {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { params = {} } = useRoute<RouteProp<RouteParams, 'BrowserViewer'>>();
  const { isReadOnly = false, staticRecipeId } = params;
  const browser = useBrowser(params);
  const saving = useSaveRecipe(browser.url, staticRecipeId);

  return (
    <SafeAreaContainerView>
      <UnseenTitle>{t('Actions.Browser.title')}</UnseenTitle>
      <View style={styles.header}>
        <IconButton name="CloseGrey" size={24} onPress={goBack} />
        <AddressField url={browser.url} isReadOnly={isReadOnly} onSubmit={browser.submit} />
        <IconButton
          name="ArrayClockWise"
          accessibilityLabel={t('Common.Controls.Reload')}
          size={24}
          disabled={browser.isBlocked}
          onPress={browser.reload}
        />
      </View>
      <View style={[styles.page, { marginBottom: 100 + bottom }]}>
        {browser.isBlocked ? (
          <Notice
            title={t('GlobalErrorModalText.BrowserContentBlocked.title')}
            text={t('GlobalErrorModalText.BrowserContentBlocked.bodyAppStoreViolation')}
          />
        ) : (
          <WebPage
            {...browser.page}
            script={contentFilterScript}
            renderError={(description, isRefused) => (
              <Notice
                title={t('GlobalErrorModalText.BrowserPageLoadError.title')}
                text={
                  description ||
                  t(`GlobalErrorModalText.BrowserPageLoadError.${isRefused ? 'refused' : 'body'}`)
                }
              />
            )}
          />
        )}
      </View>
      <View style={[styles.bar, { paddingBottom: bottom + 4 }]}>
        <SaveButton
          isRecipePage={browser.isRecipePage}
          isValidating={browser.isValidating}
          {...saving}
        />
        {!isReadOnly && (
          <View style={styles.steps}>
            <Step name="ChevronLeft" isPossible={browser.canGoBack} onPress={browser.goBack} />
            <Step
              name="ChevronRight"
              isPossible={browser.canGoForward}
              onPress={browser.goForward}
            />
          </View>
        )}
      </View>
    </SafeAreaContainerView>
  );
}

type StepProps = {
  name: 'ChevronLeft' | 'ChevronRight';
  isPossible: boolean;
  onPress: () => void;
};

function Step({ name, isPossible, onPress }: StepProps) {
  const { t } = useTranslation();
  return (
    <IconButton
      name={name}
      accessibilityLabel={t(
        name === 'ChevronLeft' ? 'Reviews.WriteReview.Back' : 'Common.Controls.Forward',
      )}
      fill={isPossible ? colors.primary_1 : colors.neutral_6}
      disabled={!isPossible}
      onPress={onPress}
      style={!isPossible && styles.impossible}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    paddingHorizontal: 18,
  },
  page: { flex: 1 },
  bar: {
    position: 'absolute',
    insetInline: 0,
    bottom: 0,
    gap: 8,
    paddingTop: 8,
    backgroundColor: colors.shade_1,
  },
  steps: { flexDirection: 'row', gap: 61, paddingHorizontal: 18 },
  impossible: { opacity: 0.5 },
});
