import { useId } from 'react';
import { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';

const OPACITY = 0.17;
const OFFSET_Y = 4;
const SPREAD = 9;
const STEPS = [-2, -1.5, -1, -0.5, 0, 0.5, 1, 1.5, 2, 2.5];

/** How much of a blurred edge covers a point that lies so many spreads outside it. */
const coverage = (distance: number) => 1 / (1 + Math.exp(1.7 * distance));

/** The soft shadow of a disc, as a gradient: blur filters are slow on phones. */
export function DiscShadow({ centre, radius }: { centre: number; radius: number }) {
  const id = useId().replace(/\W/g, '');
  const reach = radius + 2.5 * SPREAD;
  // A small disc never covers the whole blur, so even its middle stays pale.
  const strength = OPACITY * (1 - Math.exp(-(radius ** 2) / (2 * SPREAD ** 2)));
  return (
    <>
      <Defs>
        <RadialGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          cx={centre}
          cy={centre + OFFSET_Y}
          r={reach}
        >
          {STEPS.map((step) => (
            <Stop
              key={step}
              offset={Math.max(0, (radius + step * SPREAD) / reach)}
              stopColor="#000"
              stopOpacity={step === STEPS.at(-1) ? 0 : strength * coverage(step)}
            />
          ))}
        </RadialGradient>
      </Defs>
      <Circle cx={centre} cy={centre + OFFSET_Y} r={reach} fill={`url(#${id})`} />
    </>
  );
}
