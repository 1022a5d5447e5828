/*
 * Draws a line and a full-width button, padded for the safe area at the bottom. It holds no state:
 * the step that uses it decides when the button can be pressed and when it is loading.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { getSafeAreaBottom, StyledLine } from '#/ui/layout';

/**
 * isLoading is left out by the first step, which has nothing to wait for.
 */
type Props = { text: string; isEnabled: boolean; isLoading?: boolean; onPress: () => void };

/** The way on, at the bottom of both steps. */
export function DeletionFooter({ text, isEnabled, isLoading, onPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ paddingBottom: getSafeAreaBottom(bottom) }}>
      <StyledLine />
      <View style={styles.button}>
        <FullWidthSolidButton
          text={text}
          hasBorder={false}
          isPressable={isEnabled}
          isLoading={isLoading}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', paddingTop: 12, paddingHorizontal: 24 },
});
