import { useState } from 'react';

import { DialogueModal } from '#/ui/dialogue/DialogueModal';

import type { Question } from './lineKind';

/** Deletes at once without a question, else after a yes. Whoever uses it draws `dialogue`. */
export function useConfirmation() {
  const [asked, setAsked] = useState<{ question: Question; remove: () => void }>();
  // The texts stay while the dialogue fades.
  const [isVisible, setIsVisible] = useState(false);

  function confirm(question: Question | undefined, remove: () => void) {
    if (!question) return remove();
    setAsked({ question, remove });
    setIsVisible(true);
  }

  const dialogue = asked && (
    <DialogueModal
      visible={isVisible}
      title={asked.question.title}
      body={asked.question.body}
      primaryButtonText={asked.question.confirm}
      primaryButtonAction={() => {
        setIsVisible(false);
        asked.remove();
      }}
      secondaryButtonText={asked.question.cancel}
      secondaryButtonAction={() => setIsVisible(false)}
    />
  );
  return { confirm, dialogue };
}
