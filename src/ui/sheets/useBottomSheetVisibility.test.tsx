import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { trackFeature } from '#/analytics/track';
import { bottomSheetSlice, setActiveSheet } from '#/core/store/bottomSheetSlice';

import { useBottomSheetVisibility } from './useBottomSheetVisibility';

jest.mock('#/analytics/track', () => ({ trackFeature: jest.fn() }));
jest.mock('#/core/store/store', () => {
  const { useDispatch, useSelector } = jest.requireActual('react-redux');
  return { useAppDispatch: useDispatch, useAppSelector: useSelector };
});

test('opening a closed sheet is counted once', () => {
  const store = configureStore({ reducer: { bottomSheetVisibility: bottomSheetSlice.reducer } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(() => useBottomSheetVisibility('ACTIONS'), { wrapper });

  act(() => result.current.setVisible(true));
  act(() => result.current.setVisible(true));
  expect(result.current.isVisible).toBe(true);
  expect(trackFeature).toHaveBeenCalledTimes(1);
  expect(trackFeature).toHaveBeenCalledWith('bottom_sheet', 'open', { feature_group: 'Main' });

  act(() => result.current.setVisible(false));
  act(() => void store.dispatch(setActiveSheet({ sheet: 'ACTIONS' })));
  expect(result.current.isVisible).toBe(true);
  expect(trackFeature).toHaveBeenCalledTimes(1);
});
