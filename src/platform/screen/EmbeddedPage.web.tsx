import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { EmbeddedPageProps } from './EmbeddedPage';

export type { EmbeddedPageProps } from './EmbeddedPage';

export function EmbeddedPage({ url, title, renderLoading }: EmbeddedPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.place}>
      <iframe
        src={url}
        title={title}
        onLoad={() => setIsLoading(false)}
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox"
        style={{ flex: 1, border: 0 }}
      />
      {isLoading && <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
