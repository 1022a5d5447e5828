import { useState } from 'react';
import { View } from 'react-native';

import type * as phone from './Shrinking';

/** Long lists are full of these: the browser's own transition costs nothing until somebody presses. */
export const Shrinking: typeof phone.Shrinking = ({ by, style, children }) => {
  const [isPressed, setIsPressed] = useState(false);
  const release = () => setIsPressed(false);
  return (
    <View
      onPointerDown={() => setIsPressed(true)}
      onPointerUp={release}
      onPointerCancel={release}
      onPointerLeave={release}
      style={[style, MOVING, isPressed && { transform: [{ scale: 1 - by }] }]}
    >
      {children}
    </View>
  );
};

const MOVING = { transitionProperty: 'transform', transitionDuration: '300ms' } as object;
