import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, {
  Circle,
  ClipPath,
  Defs,
  G,
  LinearGradient,
  RadialGradient,
  Stop,
} from 'react-native-svg';

import { rWidth } from '#/ui/layout';
import { colors, RADIAL_GRADIENT_COLOR, VANTO_COLORS } from '#/ui/theme';

import { DiscShadow } from './DiscShadow';
import { type PlateSize, plateRings, SIZE_MAP } from './plateRings';

type Props = {
  type: PlateSize;
  scale?: number;
  /** Held and clipped by the plate's white centre. */
  children?: ReactNode;
  childrenBorder?: boolean;
};

/** A plate with a coloured rim. */
export function VantoPlateIcon({ type, scale = 1, children, childrenBorder = true }: Props) {
  const id = useId().replace(/\W/g, '');
  const rings = plateRings(type, rWidth(SIZE_MAP[type]), childrenBorder);
  const { rim, strokeWidth, canvas } = rings;
  const middle = { cx: rim, cy: rim };
  return (
    <View style={[styles.box, { width: canvas, height: canvas, transform: [{ scale }] }]}>
      <Svg width={canvas} height={canvas}>
        <Defs>
          <LinearGradient
            id={`${id}rim`}
            gradientUnits="userSpaceOnUse"
            x1={rim / 2}
            y1={rim / 2}
            x2={2 * rim}
            y2={2 * rim}
          >
            <Stop offset="0" stopColor={VANTO_COLORS[0]} />
            <Stop offset="1" stopColor={VANTO_COLORS[1]} />
          </LinearGradient>
          <RadialGradient
            id={`${id}ring`}
            gradientUnits="userSpaceOnUse"
            {...middle}
            r={rings.greyRing}
          >
            <Stop offset="0" stopColor={RADIAL_GRADIENT_COLOR[0]} />
            <Stop offset="1" stopColor={RADIAL_GRADIENT_COLOR[1]} />
          </RadialGradient>
          <ClipPath id={`${id}plate`}>
            <Circle {...middle} r={rim} />
          </ClipPath>
        </Defs>
        <Circle {...middle} r={rim} fill={`url(#${id}rim)`} />
        <G clipPath={`url(#${id}plate)`}>
          <DiscShadow centre={rim} radius={rings.plate} />
          <Circle
            {...middle}
            r={rings.plate}
            fill={colors.shade_1}
            stroke={colors.neutral_2}
            strokeWidth={strokeWidth}
          />
        </G>
        <Circle {...middle} r={rings.greyRing} fill={`url(#${id}ring)`} />
        <DiscShadow centre={rim} radius={rings.centre} />
        <Circle
          {...middle}
          r={rings.centre}
          fill={colors.shade_1}
          stroke={childrenBorder ? colors.neutral_1 : colors.neutral_2}
          strokeWidth={strokeWidth}
        />
      </Svg>
      {children && (
        <View
          style={[
            styles.content,
            {
              width: 2 * rings.content,
              height: 2 * rings.content,
              borderRadius: 2 * rings.content,
              left: rim - rings.content,
              top: rim - rings.content,
            },
          ]}
        >
          {children}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  content: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.shade_1,
  },
});
