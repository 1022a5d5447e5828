import type { SharedValue } from 'react-native-reanimated';

import { type Arm, MarkArm } from './MarkArm';

export type MarkSize = {
  stroke: number;
  xSize: number;
  checkStartLength: number;
  checkEndLength: number;
  checkPositionLeft: number;
  checkBorderRadius: number;
  xBorderRadius: number;
};

type Props = { outcome: 'succeeded' | 'failed'; progress: SharedValue<number>; size: MarkSize };

/** A tick or a cross, drawn stroke after stroke. */
export function OutcomeMark({ outcome, progress, size }: Props) {
  const arms: Arm[] =
    outcome === 'succeeded'
      ? [
          {
            length: size.checkStartLength,
            half: 'first',
            rotate: '45deg',
            left: size.checkPositionLeft,
            translateY: size.checkStartLength / 4,
          },
          {
            length: size.checkEndLength,
            half: 'second',
            rotate: '-45deg',
            translateX: size.checkStartLength / 2,
            translateY: -1,
          },
        ]
      : [
          { length: size.xSize, half: 'first', rotate: '-45deg' },
          { length: size.xSize, half: 'second', rotate: '45deg' },
        ];
  const borderRadius = outcome === 'succeeded' ? size.checkBorderRadius : size.xBorderRadius;
  return arms.map((arm) => (
    <MarkArm key={arm.half} {...arm} {...{ progress, borderRadius, height: size.stroke }} />
  ));
}
