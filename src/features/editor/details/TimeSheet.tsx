import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { useSheetProps } from '#/ui/sheets/useSheetProps';

import { useRecipeField } from '../form/useRecipeField';
import { EditRecipeTime } from './EditRecipeTime';
import { sanitizeRecipeTimes, TIME_FIELDS, withTime } from './recipeTimes';

export function TimeSheet() {
  const { close, frame } = useNamedSheet('TIMES');
  const target = useSheetProps('TIMES')?.target ?? 'COOK';
  const { value: times, change } = useRecipeField('times');

  return (
    // It can't be dragged: a swipe turns a wheel.
    <CommonBottomSheet {...frame} overrideGestureHandler isDynamicKeyboard>
      <EditRecipeTime
        key={target}
        target={target}
        initialTime={sanitizeRecipeTimes(times)[TIME_FIELDS[target]]}
        onClose={close}
        onSaveTime={(minutes) => {
          change((now) => withTime(now, target, minutes));
          close();
        }}
      />
    </CommonBottomSheet>
  );
}
