import { useState } from 'react';

import { ActionBottomSheetFooter } from '#/ui/sheets/ActionBottomSheetFooter';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';

import type { TimeTarget } from './recipeTimes';
import { TimePicker } from './TimePicker';

const TITLES = { COOK: 'Set your cook time', PREP: 'Set your prep time' };

type Props = {
  target: TimeTarget;
  initialTime: number;
  onSaveTime: (minutes: number) => void;
  onClose: () => void;
};

export function EditRecipeTime({ target, initialTime, onSaveTime, onClose }: Props) {
  const [time, setTime] = useState(initialTime);
  return (
    <>
      <BottomSheetHeader title={TITLES[target]} onPressLeft={onClose} />
      <TimePicker time={time} onChange={setTime} />
      <ActionBottomSheetFooter
        leftButtonText="Clear"
        leftButtonAction={() => setTime(initialTime)}
        rightButtonText="Save"
        rightButtonAction={() => onSaveTime(time)}
      />
    </>
  );
}
