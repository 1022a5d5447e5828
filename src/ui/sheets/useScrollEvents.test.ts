import { SCROLLABLE_STATUS } from '@gorhom/bottom-sheet';
import { renderHook } from '@testing-library/react-native';
import { useScrollEvents } from './useScrollEvents';

const mockScrollTo = jest.fn();

jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-reanimated'),
  scrollTo: (_: unknown, ...place: number[]) => mockScrollTo(...place),
}));
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@gorhom/bottom-sheet/src'));
jest.mock('@gorhom/bottom-sheet/src/hooks/useBottomSheetInternal', () => ({
  useBottomSheetInternal: () => ({
    animatedSheetState: { value: 0 },
    animatedScrollableState: { set() {} },
    animatedScrollableStatus: { value: mockStatus },
    animatedAnimationState: { get: () => ({}) },
    animatedHandleGestureState: { value: 0 },
  }),
}));
let mockStatus: SCROLLABLE_STATUS;

test('a sheet that holds its list still on an iPhone, which reports each scroll at once, does so once', () => {
  mockStatus = SCROLLABLE_STATUS.LOCKED;
  const offset = { value: 0 };
  const { result } = renderHook(() => useScrollEvents({ current: null } as never, offset as never));
  const report = (y: number) =>
    result.current.handleOnScroll?.({ contentOffset: { x: 0, y } } as never, {} as never);
  mockScrollTo.mockImplementation(() => report(12));
  report(30);
  report(40);
  expect(mockScrollTo).toHaveBeenCalledTimes(2);
});
