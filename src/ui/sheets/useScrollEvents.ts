import {
  type ScrollEventHandlerCallbackType,
  type ScrollEventsHandlersHookType,
  useScrollEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

type Handler = ScrollEventHandlerCallbackType;

const alone =
  (isRunning: SharedValue<boolean>, handle: Handler | undefined): Handler =>
  (event, context) => {
    'worklet';
    if (isRunning.get()) return;
    isRunning.set(true);
    try {
      handle?.(event, context);
    } finally {
      isRunning.set(false);
    }
  };

/**
 * The library holds a list still by scrolling it back. An iPhone reports that before the call returns,
 * and the handler would call itself until the app ends:
 * https://github.com/gorhom/react-native-bottom-sheet/issues/2737
 */
export const useScrollEvents: ScrollEventsHandlersHookType = (scrollable, offset) => {
  const events = useScrollEventsHandlersDefault(scrollable, offset);
  const isRunning = useSharedValue(false);
  return {
    handleOnScroll: alone(isRunning, events.handleOnScroll),
    handleOnBeginDrag: alone(isRunning, events.handleOnBeginDrag),
    handleOnEndDrag: alone(isRunning, events.handleOnEndDrag),
    handleOnMomentumEnd: alone(isRunning, events.handleOnMomentumEnd),
  };
};
