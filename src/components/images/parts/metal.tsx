import { useId } from 'react';
import { LinearGradient, Path, Stop } from 'react-native-svg';
import { blendTowards, darken, lighten, palette } from './palette';

interface Metal {
  light: string;
  middle: string;
  deep: string;
}

const bronze = blendTowards(palette.sun, palette.red, 0.35);

export const metals = {
  gold: { light: lighten(palette.sun, 0.72), middle: palette.sun, deep: darken(bronze, 0.22) },
  silver: { light: palette.white, middle: lighten(palette.line, 0.3), deep: darken(palette.line, 0.3) },
} as const satisfies Record<string, Metal>;

/** Paint of this colour that shines like the metals. */
export const enamel = (color: string): Metal => ({
  light: lighten(color, 0.28),
  middle: color,
  deep: darken(color, 0.3),
});

/**
 * Fills that look like metal under a light from the upper left: `raised` for parts that stand out, `hollow` for sunken
 * ones. Put `paints` into the same drawing, since the fills refer to them.
 */
export function useMetal({ light, middle, deep }: Metal) {
  const id = useId();
  const paints = (
    <>
      <LinearGradient id={`${id}raised`} x1={0} y1={0} x2={1} y2={1}>
        <Stop offset={0} stopColor={light} />
        <Stop offset={0.45} stopColor={middle} />
        <Stop offset={1} stopColor={deep} />
      </LinearGradient>
      <LinearGradient id={`${id}hollow`} x1={0} y1={0} x2={1} y2={1}>
        <Stop offset={0} stopColor={deep} />
        <Stop offset={0.55} stopColor={middle} />
        <Stop offset={1} stopColor={light} />
      </LinearGradient>
    </>
  );
  return { raised: `url(#${id}raised)`, hollow: `url(#${id}hollow)`, paints };
}

/** The light that a polished disc throws back. */
export function Gleam({ x, y, radius }: { x: number; y: number; radius: number }) {
  const at = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(x + radius * Math.sin(angle)).toFixed(1)} ${(y - radius * Math.cos(angle)).toFixed(1)}`;
  };
  const band = (from: number, to: number) =>
    `M${at(from)}A${radius} ${radius} 0 0 1 ${at(to)}L${at(-90 - to)}A${radius} ${radius} 0 0 1 ${at(-90 - from)}z`;
  return <Path d={`${band(12, 34)}${band(40, 46)}`} fill={palette.white} opacity={0.3} />;
}
