import { DialogueModal } from './DialogueModal';
import type { useLeaveGuard } from './useLeaveGuard';

type Props = {
  guard: Pick<ReturnType<typeof useLeaveGuard>, 'isAsking' | 'leave' | 'stay'>;
  title: string;
  body?: string;
  /** What the two buttons say. */
  leave: string;
  stay: string;
};

/** Asks before something that isn't saved is left. */
export const LeaveQuestion = ({ guard, title, body, leave, stay }: Props) => (
  <DialogueModal
    visible={guard.isAsking}
    title={title}
    body={body}
    primaryButtonText={leave}
    primaryButtonAction={guard.leave}
    secondaryButtonText={stay}
    secondaryButtonAction={guard.stay}
  />
);
