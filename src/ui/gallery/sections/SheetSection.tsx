/*
 * Demonstrates bottom sheets, of which most are opened by name through the store. An Opener
 * dispatches setActiveSheet with a name, and the sheet component that passed the same name to
 * useNamedSheet receives the frame props for its CommonBottomSheet. The sheet components are
 * therefore rendered all the time at the end of the section, closed until their name is called,
 * and their local state outlives a closing. SelfHosted goes without the store and keeps a flag of
 * its own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type SheetOpening, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { ActionButton } from '#/ui/buttons/ActionButton';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { StyledPadding } from '#/ui/layout';
import type { AsyncButtonStatus } from '#/ui/loading/useOutcomeMark';
import { ActionBottomSheetFooter } from '#/ui/sheets/ActionBottomSheetFooter';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { BottomSheetFooterContainer } from '#/ui/sheets/BottomSheetFooterContainer';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { GeneralSort } from '#/ui/sheets/GeneralSort';
import { SheetScrollView } from '#/ui/sheets/SheetScroll';
import { selectBottomSheetProps } from '#/ui/sheets/selectBottomSheetProps';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

import { Note } from '../Note';
import { Specimen } from '../Specimen';

// The gallery runs without the app's screens, so it borrows the names of their sheets.
export const SheetSection = () => (
  <>
    <Specimen
      name="CommonBottomSheet"
      use="The frame of every sheet. Name it with useNamedSheet, open it with setActiveSheet."
    >
      <Opener sheet="ABOUT_US" title="Sheet over sheet" />
      <Opener sheet="TIMES" title="With parameters" props={{ target: 'COOK' }} />
      <Opener sheet="SWITCH_LIST" title="Scrolling list" />
      <Opener sheet="SAVE_TO_FOLDER" title="Blurred, with footer" />
    </Specimen>
    <Specimen name="GeneralSort" use="One choice from a short list.">
      <Opener sheet="GENERALSORT" title="Sort" />
    </Specimen>
    <Specimen name="BottomSheet" use="A sheet without a name, opened by its owner's state.">
      <SelfHosted mode="action" />
      <SelfHosted mode="info" />
    </Specimen>
    <AboutSheet />
    <TimeSheet />
    <ListSheet />
    <FolderSheet />
    <SortSheet />
  </>
);

/**
 * The opening as the store wants it, plus the button's title.
 */
type OpenerProps = SheetOpening & { title: string };

/**
 * The rest pattern takes the title out and leaves exactly what is dispatched: sheet "TIMES" with
 * target 'COOK' goes out as { sheet: 'TIMES', props: { target: 'COOK' } }.
 */
function Opener({ title, ...opening }: OpenerProps) {
  const dispatch = useAppDispatch();
  return (
    <ActionButton
      type="action_pill_1"
      title={title}
      onPress={() => dispatch(setActiveSheet(opening))}
    />
  );
}

/**
 * Tests two layers over one sheet: a second named sheet, and a dialogue held by local state. The
 * TIMES sheet has an Opener back to this one, so the two can be called in turn.
 */
function AboutSheet() {
  const { close, frame } = useNamedSheet('ABOUT_US');
  const [isAsking, setIsAsking] = useState(false);
  return (
    <CommonBottomSheet
      {...frame}
      shouldShowIndicator
      header={<BottomSheetHeader title="First sheet" onPressRight={close} closeInCircle />}
    >
      <View style={styles.content}>
        <Note text="Drag it down, tap beside it or press Escape to close it." />
        <Opener sheet="TIMES" title="Open a second sheet" props={{ target: 'PREP' }} />
        <ActionButton type="action_pill_1" title="Ask over it" onPress={() => setIsAsking(true)} />
        <DialogueModal
          visible={isAsking}
          title="Leave this sheet?"
          primaryButtonText="Leave"
          primaryButtonAction={() => {
            // The flag has to be cleared as well as the sheet closed: this component stays
            // mounted, so a flag left on would still ask for the dialogue when the sheet is gone
            // or opened again.
            setIsAsking(false);
            close();
          }}
          secondaryButtonText="Stay"
          secondaryButtonAction={() => setIsAsking(false)}
        />
      </View>
    </CommonBottomSheet>
  );
}

function TimeSheet() {
  const { close, frame } = useNamedSheet('TIMES');
  // Reads what the Opener sent along. It can be missing, for instance while the sheet has not been
  // opened, hence the optional access below. Opened from the section it shows COOK, from the first
  // sheet PREP.
  const params = useAppSelector(selectBottomSheetProps('TIMES'));
  return (
    <CommonBottomSheet
      {...frame}
      header={<BottomSheetHeader title="Second sheet" onPressLeft={close} />}
      footer={
        <BottomSheetFooterContainer>
          <Note text="Any footer" />
          <Opener sheet="ABOUT_US" title="Back to the first" />
        </BottomSheetFooterContainer>
      }
    >
      <View style={styles.content}>
        <Note text={`Opened with: ${params?.target}`} />
      </View>
    </CommonBottomSheet>
  );
}

function ListSheet() {
  // No close is taken, as the header here has no button for it.
  const { frame } = useNamedSheet('SWITCH_LIST');
  // Forty rows, "Row 1" to "Row 40", are more than fit even at the 90% height, so there is
  // something to scroll. Their texts differ, which lets them serve as keys.
  const rows = Array.from({ length: 40 }, (_, row) => `Row ${row + 1}`);
  return (
    <CommonBottomSheet
      {...frame}
      shouldShowIndicator
      hasScrollableContent
      snapPoints={['50%', '90%']}
      header={<BottomSheetHeader title="Two heights" />}
    >
      <SheetScrollView contentContainerStyle={styles.content}>
        {rows.map((row) => (
          <Note key={row} text={row} />
        ))}
      </SheetScrollView>
    </CommonBottomSheet>
  );
}

function FolderSheet() {
  const { close, frame } = useNamedSheet('SAVE_TO_FOLDER');
  // Drives the footer's save button, and lives here because the timers in save have to change it.
  const [status, setStatus] = useState<AsyncButtonStatus>('idle');

  // Plays a whole save without a request. All three timers start at the tap, so their times count
  // from there and do not add up: loading at 0, succeeded at 1000, closed at 2500, idle at 3000.
  function save() {
    setStatus('loading');
    setTimeout(() => setStatus('succeeded'), 1000);
    // Leaves the success mark on view for 1500 ms before the sheet goes.
    setTimeout(close, 2500);
    // Comes 500 ms after the close, so the button does not jump back to its first look while the
    // sheet is still open. Since the component stays mounted, the next opening would otherwise
    // begin with the old status.
    setTimeout(() => setStatus('idle'), 3000);
  }
  return (
    <CommonBottomSheet
      {...frame}
      shouldUseBlurBackdrop
      header={<BottomSheetHeader title="Save to folder" onPressRight={close} rightText="Skip" />}
      footer={
        <ActionBottomSheetFooter
          leftButtonText="New folder"
          type="dynamic_async"
          rightButtonText="Save"
          rightButtonAction={save}
          asyncButtonApiStatus={status}
        />
      }
    >
      <View style={styles.content}>
        <Note text="The footer stays at the bottom edge while the sheet moves." />
      </View>
    </CommonBottomSheet>
  );
}

function SortSheet() {
  // Must equal one of the options for a choice to be marked; in this list id and value are the
  // same text, so either would match.
  const [order, setOrder] = useState('newest');
  return (
    <GeneralSort
      title="Sort by"
      selectedOption={order}
      setSelectedOption={setOrder}
      sortOptions={[
        { id: 'newest', label: 'Newest first', value: 'newest' },
        { id: 'name', label: 'Name', value: 'name' },
        { id: 'aisle', label: 'Aisle', value: 'aisle' },
      ]}
    />
  );
}

/**
 * Both modes get the same props, so any difference you see comes from the mode alone.
 */
function SelfHosted({ mode }: { mode: 'action' | 'info' }) {
  // The sheet gets the setter too, so it can close itself; the right-hand button closes it from
  // here.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ActionButton type="action_pill_1" title={mode} onPress={() => setIsOpen(true)} />
      <BottomSheet
        showModal={isOpen}
        setShowModal={setIsOpen}
        mode={mode}
        title="Invitation sent"
        actionButtonRightText="Continue"
        bottomRightAction={() => setIsOpen(false)}
      >
        <Note text="Everyone you invited can cook along now." />
        <StyledPadding height={24} />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'flex-start', gap: 16, paddingHorizontal: 18, paddingVertical: 20 },
});
