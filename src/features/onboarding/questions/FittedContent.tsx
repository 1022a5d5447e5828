/*
 * Measures the room of a scroll view and the height of its children, then scales the children down
 * towards that room. A transform leaves layout alone, so the measured height stays the unscaled
 * one.
 */
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';

const SMALLEST_SCALE = 0.8;
const heightOf = (event: LayoutChangeEvent) => event.nativeEvent.layout.height;

/** Shrinks what is a little too high for its room. What is much too high scrolls as well. */
export function FittedContent({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  // Stays 1 until both are measured. Room 540 for height 600 gives 0.9; room 400 is held at 0.8,
  // so 480 scroll.
  const scale = room && height ? Math.max(SMALLEST_SCALE, Math.min(1, room / height)) : 1;
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      onLayout={(event) => setRoom(heightOf(event))}
      contentContainerStyle={height > 0 && { height: height * scale }}
    >
      <View
        onLayout={(event) => setHeight(heightOf(event))}
        style={[styles.content, { transform: [{ scale }] }]}
      >
        {children}
      </View>
    </ScrollView>
  );
}

/**
 * Shrinks towards the upper edge, which leaves no gap above.
 */
const styles = StyleSheet.create({ content: { transformOrigin: 'top' } });
