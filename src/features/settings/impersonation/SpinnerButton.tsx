import { ActivityIndicator, StyleSheet } from 'react-native';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = { text: string; isBusy: boolean; onPress: () => void };

export function SpinnerButton({ text, isBusy, onPress }: Props) {
  return (
    <ScaleButton
      accessibilityLabel={text}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      containerStyle={styles.button}
    >
      {isBusy ? (
        <ActivityIndicator accessibilityLabel={text} color={colors.shade_1} />
      ) : (
        <Title5 style={styles.text}>{text}</Title5>
      )}
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.shade_2,
  },
  text: { color: colors.shade_1 },
});
