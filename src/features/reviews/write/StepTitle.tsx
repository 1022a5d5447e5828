import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { moveFocus } from '#/platform/screen/focus';

/** Who doesn't see the next step come hears its title. */
export function StepTitle({ children }: { children: ReactNode }) {
  const heading = useRef<View>(null);
  useEffect(() => moveFocus(heading.current), []);
  return (
    <View ref={heading} accessible accessibilityRole="header">
      {children}
    </View>
  );
}
