import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { RouteParams } from '#/app/routes';
import { EmbeddedPage } from '#/platform/screen/EmbeddedPage';
import { SafeAreaContainerView } from '#/ui/layout';
import { LoadingWheel } from '#/ui/loading/LoadingWheel';
import { mainTheme } from '#/ui/theme';

/** A page of help or support under the app's own header. */
export function TavoWebViewScreen() {
  const { url, headerTitle } = useRoute<RouteProp<RouteParams, 'TavoWebView'>>().params;
  return (
    <SafeAreaContainerView omitTopPadding>
      <EmbeddedPage
        url={url}
        title={headerTitle}
        renderLoading={() => (
          <View style={styles.cover}>
            <LoadingWheel />
          </View>
        )}
      />
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: mainTheme.colors.shade_1,
  },
});
