import {
  type BottomSheetBackdropProps,
  BottomSheetModal,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import { type ReactNode, type RefObject, useCallback, useEffect, useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { mainTheme } from '#/ui/theme';

import { BlurBottomSheetBackdrop } from './BlurBottomSheetBackdrop';
import { LightBackdrop } from './LightBackdrop';
import { SheetBackground } from './SheetBackground';
import { SheetContent } from './SheetContent';
import { SheetHandle } from './SheetHandle';
import { SheetLayer } from './SheetLayer';
import { useFooter } from './useFooter';
import { useKeyboardVisible } from './useKeyboardVisible';
import { usePresentation } from './usePresentation';

const { colors } = mainTheme;

type PlatformProps = Omit<
  BottomSheetModalProps,
  'children' | `${'container' | 'footer' | 'backdrop' | 'background' | 'handle'}Component`
>;

type Props = PlatformProps & {
  ref?: RefObject<BottomSheetModal | null>;
  isVisible: boolean;
  /** Drawn above the content, usually a `BottomSheetHeader`. */
  header?: ReactNode;
  children: ReactNode;
  /** Pinned to the sheet's bottom edge, clear of the phone's own bar and on top of its keyboard. */
  footer?: ReactNode;
  /** For sheets with a text field: the first tap on the backdrop only closes the keyboard. */
  isDynamicKeyboard?: boolean;
  onPressBackdrop?: () => void;
  /** Shows the grab bar. */
  shouldShowIndicator?: boolean;
  /** Keeps the sheet from being dragged. */
  overrideGestureHandler?: boolean;
  shouldUseBlurBackdrop?: boolean;
  backdropIntensity?: number;
  /** For content that scrolls by itself: it takes the sheet's height instead of giving it. */
  hasScrollableContent?: boolean;
  /** Laid over the style of the box around header and content. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Closes without sliding when `isVisible` turns false. */
  closesAtOnce?: boolean;
};

/**
 * The frame of nearly every sheet. Header, content and footer are drawn in the app-wide sheet host, so
 * they don't see the contexts of the screen that mounts the sheet: read those outside and pass them in.
 */
export function CommonBottomSheet({
  ref,
  isVisible,
  header,
  children,
  footer,
  isDynamicKeyboard = false,
  onPressBackdrop,
  onDismiss,
  onAnimate,
  onChange,
  shouldShowIndicator = false,
  overrideGestureHandler = false,
  shouldUseBlurBackdrop = false,
  backdropIntensity,
  hasScrollableContent = false,
  contentStyle,
  closesAtOnce = false,
  ...platform
}: Props) {
  const insets = useSafeAreaInsets();
  const ownRef = useRef<BottomSheetModal>(null);
  const sheet = ref ?? ownRef;
  const presentation = usePresentation(sheet, { isVisible, closesAtOnce, onDismiss });
  const isKeyboardVisible = useKeyboardVisible(() => {
    if (isVisible) sheet.current?.snapToIndex(0);
  });
  const { component: footerComponent, height: footerHeight } = useFooter(
    footer && (
      <View style={[styles.footer, { paddingBottom: isKeyboardVisible ? 0 : insets.bottom }]}>
        {footer}
      </View>
    ),
  );

  const pressBackdrop = useRef(onPressBackdrop);
  useEffect(() => {
    pressBackdrop.current =
      isDynamicKeyboard && isKeyboardVisible ? Keyboard.dismiss : onPressBackdrop;
  });

  // The sheet takes a component here; a new one at every drawing would flicker.
  const renderBackdrop = useCallback(
    (backdrop: BottomSheetBackdropProps) => {
      const onPress = () => pressBackdrop.current?.();
      return shouldUseBlurBackdrop ? (
        <BlurBottomSheetBackdrop {...backdrop} onPress={onPress} intensity={backdropIntensity} />
      ) : (
        <LightBackdrop {...backdrop} onPress={onPress} />
      );
    },
    [shouldUseBlurBackdrop, backdropIntensity],
  );

  const restingPadding = footer ? 20 : insets.bottom + 20;
  const paddingBottom = isDynamicKeyboard && isKeyboardVisible ? 0 : restingPadding;

  return (
    <BottomSheetModal
      stackBehavior="replace"
      topInset={insets.top}
      // Otherwise the content's height becomes a further resting place.
      enableDynamicSizing={!platform.snapPoints}
      enableOverDrag={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      enableBlurKeyboardOnGesture
      enableHandlePanningGesture={!overrideGestureHandler}
      enableContentPanningGesture={!overrideGestureHandler}
      handleIndicatorStyle={{
        backgroundColor: shouldShowIndicator ? colors.neutral_6 : 'transparent',
      }}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...platform}
      ref={sheet}
      containerComponent={SheetLayer}
      backgroundComponent={SheetBackground}
      handleComponent={SheetHandle}
      backdropComponent={renderBackdrop}
      footerComponent={footerComponent}
      onDismiss={presentation.dismissed}
      onChange={(index, position, type) => {
        presentation.arrivedAt(index);
        onChange?.(index, position, type);
      }}
      onAnimate={(from, to, fromPosition, toPosition) => {
        presentation.animateTo(to);
        onAnimate?.(from, to, fromPosition, toPosition);
      }}
    >
      <SheetContent
        isScrollable={hasScrollableContent}
        style={[!hasScrollableContent && { paddingBottom }, contentStyle]}
      >
        {header}
        {children}
        <View style={{ height: footerHeight }} />
      </SheetContent>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ footer: { backgroundColor: colors.shade_1 } });
