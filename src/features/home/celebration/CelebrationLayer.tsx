import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { Fireworks } from './Fireworks';
import { useEntrance } from './useEntrance';

const { colors } = mainTheme;
/** Kept free for the panel. */
const PANEL = 148;

type Props = {
  isVisible: boolean;
  label: string;
  /** It has finished appearing. */
  onShow?: () => void;
  areFireworksOn: boolean;
  isLoopFireworks?: boolean;
  /**
   * Draws the panel. It mustn't be there before its time: a window gives its first button the
   * focus, and would scroll to one that is still below.
   */
  isPanelShown: boolean;
  shareText: string;
  onShare: () => void;
  leaveText: string;
  onLeave: () => void;
  background?: ReactNode;
  children: ReactNode;
};

/** A window for a great moment: fireworks over what is cheered, and at last the way on. */
export function CelebrationLayer({
  isVisible,
  label,
  onShow,
  areFireworksOn,
  isLoopFireworks,
  isPanelShown,
  shareText,
  onShare,
  leaveText,
  onLeave,
  background,
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const panel = useEntrance(isPanelShown, { duration: 460, rise: 220, isFading: false });
  const leaveLink = useEntrance(isPanelShown, { duration: 360 });
  return (
    <ModalLayer
      isVisible={isVisible}
      label={label}
      style={styles.window}
      onBack={onLeave}
      onShow={onShow}
    >
      {background}
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={[
          styles.content,
          { paddingTop: top + 54, paddingBottom: Math.max(bottom, 12) + PANEL },
        ]}
      >
        {children}
      </ScrollView>
      {isPanelShown && (
        <Animated.View style={[styles.panel, { paddingBottom: Math.max(bottom, 16) }, panel]}>
          <LinearGradientActionButton
            text={shareText}
            type="full"
            iconName="Share"
            iconColor={colors.shade_1}
            borderRadius={28}
            onPress={onShare}
          />
          <Animated.View style={leaveLink}>
            <ScaleButton containerStyle={styles.leave} onPress={onLeave}>
              <Title5>{leaveText}</Title5>
            </ScaleButton>
          </Animated.View>
        </Animated.View>
      )}
      {areFireworksOn && <Fireworks loop={isLoopFireworks} />}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', backgroundColor: colors.shade_1 },
  // A browser gives it the focus while there is no button yet.
  scroller: { outlineStyle: 'solid', outlineWidth: 0 },
  content: { flexGrow: 1, alignItems: 'center', gap: 28, paddingHorizontal: 20 },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 16,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: colors.neutral_2,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors.shade_1,
  },
  leave: { minHeight: 48 },
});
