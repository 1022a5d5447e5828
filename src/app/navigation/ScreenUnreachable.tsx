import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView } from '#/ui/layout/SafeAreaContainerView';
import { PageFailed } from '#/ui/loading/PageFailed';

/** In the place of a screen whose code didn't come. */
export function ScreenUnreachable({ onRetry }: { onRetry: () => void }) {
  // The tabs keep their bar.
  const isTab = useNavigation().getState()?.type === 'tab';
  return (
    <SafeAreaContainerView>
      {!isTab && <GoBackHeader title="" type="title_left" />}
      <View style={styles.middle}>
        <PageFailed onRetry={onRetry} />
      </View>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
