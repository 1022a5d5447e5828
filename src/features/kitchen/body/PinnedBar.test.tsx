import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { makeMutable } from 'react-native-reanimated';

import { PinnedBar } from './PinnedBar';

/**
 * Who gets a touch on Android, after `TouchTargetHelper.kt`. The list's header has its top at 0, the bar
 * in it at 300, and a row lies beneath wherever the bar is held.
 */
function touched(y: number, heldAt: number) {
  const header = { height: 400 };
  const bar = { top: 300, height: 50 };
  const { props } = screen.UNSAFE_getByType(PinnedBar).findAllByType(View)[0] ?? fail();
  const slop = props.hitSlop?.bottom ?? 0;
  // `YogaLayoutableShadowNode::getContentBounds`, which a transform that is only animated doesn't reach.
  const headerReach = Math.max(header.height, bar.top + bar.height + slop);
  if (y >= headerReach) return 'row';
  const yInBar = y - heldAt;
  if (yInBar >= 0 && yInBar < bar.height) return 'bar';
  const isOwnTouch =
    yInBar >= 0 && yInBar < bar.height + slop && props.pointerEvents !== 'box-none';
  return isOwnTouch ? 'bar' : 'row';
}

test('on Android a touch finds the bar far down the list, and the rows below it', () => {
  render(
    <PinnedBar scrollY={makeMutable(0)} from={300} top={0} level={1}>
      <View />
    </PinnedBar>,
  );
  expect(touched(90_020, 90_000)).toBe('bar');
  expect(touched(90_100, 90_000)).toBe('row');
});
