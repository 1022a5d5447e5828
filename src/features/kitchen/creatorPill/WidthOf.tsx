import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { children: ReactNode; onWidth: (width: number) => void };

/**
 * Tells how wide the content is when nothing confines it. Takes no room and isn't seen.
 * A browser rounds down what it reports, and a text that lacks half a point is cut.
 */
export function WidthOf({ children, onWidth }: Props) {
  return (
    <View aria-hidden style={styles.nowhere}>
      <View style={styles.roomEnough}>
        <View onLayout={({ nativeEvent }) => onWidth(Math.ceil(nativeEvent.layout.width) + 1)}>
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  nowhere: { position: 'absolute', width: 0, height: 0, overflow: 'hidden' },
  roomEnough: { width: 2000, flexDirection: 'row' },
});
