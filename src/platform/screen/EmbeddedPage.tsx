import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

export type EmbeddedPageProps = {
  url: string;
  title: string;
  /** Covers the page until it has loaded. */
  renderLoading: () => ReactElement;
};

/** One page of the web as a part of a screen. */
export const EmbeddedPage = ({ url, renderLoading }: EmbeddedPageProps) => (
  <WebView
    source={{ uri: url }}
    domStorageEnabled
    startInLoadingState
    renderLoading={() => <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
    scalesPageToFit
    // As in `WebPage`: an iPhone needs to be told that a scroll goes on.
    decelerationRate={0.998}
    allowsBackForwardNavigationGestures
    contentInsetAdjustmentBehavior="automatic"
  />
);
