import type { SharedValue } from 'react-native-reanimated';

import { type Arm, MarkArm } from './MarkArm';

export type MarkSize = {
  stroke: number;
  crossArm: number;
  tickShortArm: number;
  tickLongArm: number;
  tickLeft: number;
  tickRadius: number;
};

type Props = { outcome: 'succeeded' | 'failed'; progress: SharedValue<number>; size: MarkSize };

/** A tick or a cross, drawn stroke after stroke. */
export function OutcomeMark({ outcome, progress, size }: Props) {
  const arms: Arm[] =
    outcome === 'succeeded'
      ? [
          {
            length: size.tickShortArm,
            half: 'first',
            rotate: '45deg',
            left: size.tickLeft,
            translateY: size.tickShortArm / 4,
          },
          {
            length: size.tickLongArm,
            half: 'second',
            rotate: '-45deg',
            translateX: size.tickShortArm / 2,
            translateY: -1,
          },
        ]
      : [
          { length: size.crossArm, half: 'first', rotate: '-45deg' },
          { length: size.crossArm, half: 'second', rotate: '45deg' },
        ];
  const borderRadius = outcome === 'succeeded' ? size.tickRadius : 5;
  return arms.map((arm) => (
    <MarkArm key={arm.half} {...arm} {...{ progress, borderRadius, height: size.stroke }} />
  ));
}
