import { StyleSheet, View } from 'react-native';

import { mainTheme } from '#/ui/theme';

import { ROW_HEIGHT, Wheel } from './Wheel';

type Props = { time: number; onChange: (change: (time: number) => number) => void };

/** Hours and minutes. Both wheels may be turning at once, so each changes only its own share. */
export const TimePicker = ({ time, onChange }: Props) => (
  <View style={styles.wheels}>
    <View style={styles.band} />
    <Wheel
      label="Hours"
      count={24}
      value={Math.floor(time / 60)}
      onChange={(hours) => onChange((now) => hours * 60 + (now % 60))}
    />
    <Wheel
      label="Minutes"
      count={60}
      value={time % 60}
      onChange={(minutes) => onChange((now) => now - (now % 60) + minutes)}
    />
  </View>
);

const styles = StyleSheet.create({
  wheels: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginHorizontal: 18,
    marginVertical: 12,
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    borderRadius: 10,
    backgroundColor: mainTheme.colors.neutral_1,
  },
});
