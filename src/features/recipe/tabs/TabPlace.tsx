import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** Brings a place of a tab under the bar; its tab is turned to first. */
export const ShowPlaceContext = createContext<(place: View) => void>(() => {});

type Props = {
  recipeId: string;
  /** Hears who wants to be led here. */
  subscribe: (onAsked: (asked: { recipeId: string }) => void) => () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A part of a tab to which other parts of the screen lead. */
export function TabPlace({ recipeId, subscribe, children, style }: Props) {
  const place = useRef<View>(null);
  const showPlace = useContext(ShowPlaceContext);
  const onAsked = useEffectEvent((asked: { recipeId: string }) => {
    if (asked.recipeId === recipeId && place.current) showPlace(place.current);
  });

  useEffect(() => subscribe((asked) => onAsked(asked)), [subscribe]);

  return (
    <View ref={place} style={style}>
      {children}
    </View>
  );
}
