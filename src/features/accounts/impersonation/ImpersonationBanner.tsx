/*
 * Shows a badge that can be dragged about during an impersonation, and a dialogue behind it that
 * tells who is being impersonated and ends the session. A press reported by useDraggableBadge
 * opens the dialogue, and its main button runs endSession, which waits for useAuth to switch back
 * before it closes the dialogue. The open and ending states live in the inner badge component, so
 * they are gone once the session is.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { showGeneralErrorModal } from '#/core/errorModal';
import { triggerHaptic } from '#/platform/device/haptics';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { useAuth } from '../auth/useAuth';
import { BADGE_SIZE } from './badgePosition';
import { ImpersonationDetails } from './ImpersonationDetails';
import { useDraggableBadge } from './useDraggableBadge';

const LETTERS = 'IA';

/** A badge over every screen while an administrator acts as somebody; it offers the way back. */
export function ImpersonationBanner() {
  const { isImpersonating } = useAuth();
  return isImpersonating ? <ImpersonationBadge /> : null;
}

function ImpersonationBadge() {
  const { user, endImpersonation } = useAuth();
  const [isOpen, setIsOpen] = useState(false);
  // Called for a press, not for the end of a drag. It may come twice for one touch in a browser,
  // and the second call just leaves the dialogue open.
  const { position, isHeld, panHandlers, press } = useDraggableBadge(() => {
    triggerHaptic('light');
    setIsOpen(true);
  });
  const [isEnding, setIsEnding] = useState(false);
  const oneAtATime = useOneAtATime();
  // An empty text counts as missing here: with the email '' and the display name 'Ana' the
  // dialogue says Ana.
  const name = user?.email || user?.displayName || user?.uid || 'Unknown user';

  async function endSession() {
    triggerHaptic('medium');
    setIsEnding(true);
    const hasEnded = await endImpersonation();
    // The dialogue closes whether or not the session has ended, so that the error modal doesn't
    // have to appear on top of it. The badge stays after a failure, and with it the chance to try
    // again.
    setIsOpen(false);
    setIsEnding(false);
    if (!hasEnded) showGeneralErrorModal();
  }

  return (
    <View style={[styles.overlay, isHeld && styles.shield]}>
      <View {...panHandlers} style={[styles.badge, { left: position.x, top: position.y }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Impersonation session (IA)"
          onPress={press}
          style={styles.circle}
        >
          <Title3 style={styles.letters}>{LETTERS}</Title3>
        </Pressable>
      </View>
      <DialogueModal
        visible={isOpen}
        title="Impersonation session"
        body={`You are currently impersonating ${name}.\nRead-only debug mode protections are active.`}
        primaryButtonText={isEnding ? 'Ending...' : 'End session'}
        primaryButtonAction={() => oneAtATime(endSession)}
        primaryButtonIsLoading={isEnding}
        primaryButtonIsDisabled={isEnding}
        secondaryButtonText="Close"
        secondaryButtonAction={() => {
          // While the session is ending the dialogue stays up, until endSession closes it.
          if (!isEnding) setIsOpen(false);
        }}
        secondaryButtonIsDisabled={isEnding}
      >
        {isOpen && <ImpersonationDetails uid={user?.uid} />}
      </DialogueModal>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1000, elevation: 1000, pointerEvents: 'box-none' },
  // A mouse that drags the badge over a button would press it.
  shield: { pointerEvents: 'auto' },
  badge: { position: 'absolute', touchAction: 'none' } as object,
  circle: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: mainTheme.colors.primary_1,
    ...mainTheme.shadows.container,
  },
  letters: { color: mainTheme.colors.shade_1 },
});
