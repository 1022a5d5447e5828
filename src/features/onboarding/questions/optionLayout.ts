import { StyleSheet } from 'react-native';

/** Each answer enters this much after the one above it. */
export const buttonsEnteringAnimationCascadeDelayMs = 50;

export const onboardingStyles = StyleSheet.create({
  flatListWithButtons: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingBottom: 12 },
});
