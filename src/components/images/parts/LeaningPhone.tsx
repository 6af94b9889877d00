import { G, Path, Rect } from 'react-native-svg';
import { darken, lighten, palette } from './palette';

type LeaningPhoneProps = {
  /** The angle between the phone and the floor, in degrees. */
  tilt: number;
  color: string;
};

/** A phone from the side, at the foot of a wall. The corner between floor and wall is at 196, 160. */
export function LeaningPhone({ tilt, color }: LeaningPhoneProps) {
  const length = 128;
  const angle = (tilt * Math.PI) / 180;
  const foot = 196 - length * Math.cos(angle);
  return (
    <>
      <Path d="M196 12H240V160H196z" fill={palette.mist} />
      <Path d="M24 160H250" stroke={palette.line} strokeWidth={5} strokeLinecap="round" />
      <Path
        d={`M${foot + 40} 157A40 40 0 0 0 ${foot + 40 * Math.cos(angle)} ${157 - 40 * Math.sin(angle)}`}
        stroke={color}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
      <G transform={`translate(${foot} 157) rotate(${-tilt})`}>
        <Rect x={0} y={-14} width={length} height={13} rx={5} fill={palette.ink} />
        <Rect x={6} y={-14} width={length - 12} height={4} rx={2} fill={lighten(color, 0.2)} />
        <Rect x={length - 22} y={-3} width={12} height={4} rx={2} fill={darken(palette.line, 0.2)} />
      </G>
    </>
  );
}
