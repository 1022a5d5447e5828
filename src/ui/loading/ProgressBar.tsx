import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { mainTheme } from '#/ui/theme';

type Props = {
  /** From 0 to 1. */
  progress: number;
  height: number;
  colors?: readonly [string, string];
};

export const ProgressBar = ({ progress, height, colors = mainTheme.gradients.primary }: Props) => (
  <View style={[styles.track, { height, borderRadius: height / 2 }]}>
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.fill, { width: `${progress * 100}%`, borderRadius: height / 2 }]}
    />
  </View>
);

const styles = StyleSheet.create({
  track: { flexGrow: 1, overflow: 'hidden', backgroundColor: mainTheme.colors.neutral_2 },
  fill: { height: '100%' },
});
