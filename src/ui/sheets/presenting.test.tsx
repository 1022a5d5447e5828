import '#/testing/phoneModules';
import BottomSheet, { BottomSheetModal, BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, render, screen } from '@testing-library/react-native';
import { createRef, useLayoutEffect, useState } from 'react';
import { Text } from 'react-native';

const menu = createRef<BottomSheetModal>();
const form = createRef<BottomSheetModal>();

function Page({ text = '', onDrawn }: { text?: string; onDrawn?: () => void }) {
  useLayoutEffect(() => onDrawn?.());
  return (
    <>
      <BottomSheetModal ref={menu} stackBehavior="replace">
        <Text>Menu {text}</Text>
      </BottomSheetModal>
      <BottomSheetModal ref={form} stackBehavior="replace">
        <Text>Form {text}</Text>
      </BottomSheetModal>
    </>
  );
}

function open(page: React.ReactElement) {
  return render(page, { wrapper: BottomSheetModalProvider });
}

const present = (...sheets: (typeof menu)[]) =>
  act(async () => {
    for (const sheet of sheets) sheet.current?.present();
    await new Promise(requestAnimationFrame);
  });

/** It has not risen here, so it is gone at once when it is told a second time. */
function close(sheet: typeof menu) {
  sheet.current?.dismiss();
  sheet.current?.dismiss();
}

test('a sheet that is drawn anew in the moment in which it has closed does not come back', async () => {
  const { rerender } = open(<Page />);
  await present(menu);
  expect(screen.getByText(/Menu/)).toBeTruthy();
  rerender(<Page text="of a review" onDrawn={() => close(menu)} />);
  expect(screen.queryByText(/Menu/)).toBeNull();
});

test('of two sheets that are asked for at once, the first can be opened later', async () => {
  open(<Page />);
  await present(menu, form);
  expect(screen.queryByText(/Menu/)).toBeNull();
  expect(screen.getByText(/Form/)).toBeTruthy();
  await present(menu);
  expect(screen.getByText(/Menu/)).toBeTruthy();
});

test('a sheet leaves with its page, also before it has risen', async () => {
  const { rerender } = open(<Page />);
  await present(menu);
  rerender(<Text>Another page</Text>);
  expect(screen.queryByText(/Menu/)).toBeNull();
});

function WantedBack() {
  const [hasClosed, setClosed] = useState(false);
  useLayoutEffect(() => {
    if (hasClosed) menu.current?.present();
  }, [hasClosed]);
  return (
    <BottomSheetModal ref={menu} onDismiss={() => setClosed(true)}>
      <Text>Menu</Text>
    </BottomSheetModal>
  );
}

test('a sheet that is wanted back as it closes comes back', async () => {
  open(<WantedBack />);
  await present(menu);
  // The next frame may come before React has tidied up after what it drew.
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((onFrame) => {
    onFrame(0);
    return 0;
  });
  act(() => close(menu));
  expect(screen.getByText(/Menu/)).toBeTruthy();
});

test('a sheet that says late that it has closed, when it is gone already, closes once', async () => {
  const onDismiss = jest.fn();
  open(
    <BottomSheetModal ref={menu} onDismiss={onDismiss}>
      <Text>Menu</Text>
    </BottomSheetModal>,
  );
  await present(menu);
  const { onClose } = screen.UNSAFE_getByType(BottomSheet).props;
  act(() => {
    close(menu);
    onClose?.();
  });
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
