/*
 * Shows the ways to tell or ask a person something: modal dialogues, their button alone, short
 * notices and the card such notices use. Dialogue pairs an opening button with a modal and keeps
 * whether it is open. The notices take another way: a press publishes SHOW_ALERT on the eventBus
 * and this section keeps nothing about it, so whatever listens for that event has to be running
 * for a notice to appear.
 */
import { useState } from 'react';

import { eventBus } from '#/app/events';
import { ActionButton } from '#/ui/buttons/ActionButton';
import { DialogueButton } from '#/ui/dialogue/DialogueButton';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { SnackBar } from '#/ui/snackbar/SnackBar';

import { Note } from '../Note';
import { PICTURE } from '../picture';
import { Specimen } from '../Specimen';

/**
 * The sentence is 54 characters with its closing space, which keeps the twelve copies apart, so
 * this makes 648 characters: enough to test a title and a body that outgrow the screen.
 */
const LONG_TEXT = 'Everyone who cooks from this folder will lose it too. '.repeat(12);

export const NoticeSection = () => (
  <>
    <Specimen name="DialogueModal" use="Asks, warns, or offers a short choice.">
      <Dialogue opener="Question" title="Delete folder?" body="Its recipes stay in your kitchen." />
      <Dialogue opener="Long text" title={`Delete ${LONG_TEXT}`} body={LONG_TEXT} />
      <Dialogue opener="While deleting" title="Deleting" isLoading />
    </Specimen>
    <Specimen name="DialogueButton" use="The dialogue's button by itself." isWide>
      <DialogueButton
        type="primary"
        text="Primary"
        iconName="Share"
        iconFill="white"
        onPress={() => {}}
      />
      <DialogueButton type="secondary" text="Secondary" onPress={() => {}} />
      <DialogueButton type="secondary" text="Loading" isLoading onPress={() => {}} />
      <DialogueButton type="primary" text="Disabled" isDisabled onPress={() => {}} />
    </Specimen>
    <Specimen name="SHOW_ALERT" use="A short notice: any code publishes it on the eventBus.">
      <ActionButton
        type="action_pill_1"
        title="With an icon"
        onPress={() =>
          eventBus.publish('SHOW_ALERT', { message: 'Link copied', iconName: 'Share' })
        }
      />
      <ActionButton
        type="action_pill_1"
        title="With an action, 8 seconds"
        onPress={() =>
          eventBus.publish('SHOW_ALERT', {
            message: 'Saved to',
            itemTitle: 'Sunday dinners with the family',
            actionText: 'Undo',
            // The action answers with a notice of its own, so that a tap on it has a visible
            // result.
            onActionPress: () => eventBus.publish('SHOW_ALERT', { message: 'Undone' }),
            duration: 8000,
          })
        }
      />
    </Specimen>
    <Specimen name="SnackBar" use="Its card, for a screen that places it itself.">
      <SnackBar message="Saved to" itemTitle="Desserts" actionText="Open" timeOut={0} />
      <SnackBar
        type="creator"
        message="Following"
        itemTitle="Pia"
        itemImage={PICTURE}
        timeOut={0}
      />
    </Specimen>
  </>
);

/**
 * Body may be left out, as the loading dialogue does; it shows a Note as its content instead.
 */
type DialogueProps = { opener: string; title: string; body?: string; isLoading?: boolean };

/**
 * Loading changes three things together: the icon goes, the primary button shows that it is busy,
 * and the Note appears as a child.
 */
function Dialogue({ opener, title, body, isLoading = false }: DialogueProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Both buttons end here, so "Delete" deletes nothing.
  const close = () => setIsOpen(false);
  return (
    <>
      <ActionButton type="action_pill_1" title={opener} onPress={() => setIsOpen(true)} />
      <DialogueModal
        visible={isOpen}
        title={title}
        body={body}
        iconName={isLoading ? undefined : 'ExclamationCircle'}
        primaryButtonText="Delete"
        primaryButtonAction={close}
        primaryButtonIsLoading={isLoading}
        secondaryButtonText="Cancel"
        secondaryButtonAction={close}
      >
        {isLoading && <Note text="Content of your own goes here." />}
      </DialogueModal>
    </>
  );
}
