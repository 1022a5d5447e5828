import Animated from 'react-native-reanimated';

import { type PlainTextInputProps, TextInputBody2 } from '#/ui/text';

/** Takes animated styles, and ignores the phone's font-size setting. */
export const AnimatedTextInput = Animated.createAnimatedComponent((input: PlainTextInputProps) => (
  <TextInputBody2 {...input} allowFontScaling={false} />
));
