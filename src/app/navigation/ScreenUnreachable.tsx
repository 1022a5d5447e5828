import { HeaderShownContext } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView } from '#/ui/layout/SafeAreaContainerView';
import { PageFailed } from '#/ui/loading/PageFailed';

/** In the place of a screen whose code didn't come. */
export function ScreenUnreachable({ onRetry }: { onRetry: () => void }) {
  // The tabs keep their bar, and some screens have a header all the time.
  const isTab = useNavigation().getState()?.type === 'tab';
  const hasHeader = useContext(HeaderShownContext);
  return (
    <SafeAreaContainerView>
      {!isTab && !hasHeader && <GoBackHeader title="" type="title_left" />}
      <View style={styles.middle}>
        <PageFailed onRetry={onRetry} />
      </View>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
