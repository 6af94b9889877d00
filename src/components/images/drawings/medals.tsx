import { Circle, G, Path, Rect } from 'react-native-svg';
import { Laurel, Star } from '../parts/honours';
import { darken, lighten, palette } from '../parts/palette';

/** A round medal on its ribbon; the distance is written on its pale front. */
const medal = (color: string, ribbon: string) => () => (
  <>
    <Path d="M58 0H92L118 44 88 58z" fill={ribbon} />
    <Path d="M152 0H118L92 44 122 58z" fill={darken(ribbon, 0.15)} />
    <Scalloped x={105} y={116} radius={84} color={color} />
    <Circle cx={105} cy={116} r={76} fill={darken(color, 0.12)} />
    <Circle cx={105} cy={116} r={70} fill={lighten(color, 0.85)} />
    <Star x={105} y={168} scale={0.8} color={color} />
    <Star x={84} y={164} scale={0.5} color={lighten(color, 0.35)} />
    <Star x={126} y={164} scale={0.5} color={lighten(color, 0.35)} />
  </>
);

export const FiveKMedal = medal(palette.leaf, palette.sun);
export const TenKMedal = medal(palette.sun, palette.red);

export function FirstRunTrophyBase() {
  return (
    <>
      <Laurel x={105} y={197} scale={1.33} color={palette.leaf} />
      <Circle cx={105} cy={108} r={78} fill={palette.sun} />
      <Path d="M105 30A78 78 0 0 1 105 186z" fill={darken(palette.sun, 0.08)} />
      <Circle cx={105} cy={108} r={68} fill={palette.white} />
      <Star x={105} y={30} scale={1.7} color={palette.red} />
      <Path d="M40 168C70 178 140 178 170 168L178 190C140 202 70 202 32 190z" fill={palette.green} />
      <Path
        d="M85 183 90 188 100 178M105 183 110 188 120 178"
        stroke={palette.white}
        strokeWidth={3}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  );
}

const week = [0, 1, 2, 3, 4, 5, 6];

/** Seven days, all done. */
export function PerfectWeekMedal() {
  return (
    <>
      <Rect
        x={37}
        y={37}
        width={136}
        height={136}
        rx={20}
        transform="rotate(45 105 105)"
        fill={palette.green}
      />
      <Rect
        x={47}
        y={47}
        width={116}
        height={116}
        rx={14}
        transform="rotate(45 105 105)"
        fill={palette.white}
      />
      <G transform="translate(105 97)">
        <Path
          d="M-26 2-8 20 28-18"
          stroke={palette.green}
          strokeWidth={15}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </G>
      {week.map((day) => (
        <Circle key={day} cx={63 + day * 14} cy={140 + Math.abs(day - 3) * -7} r={4.5} fill={palette.sun} />
      ))}
      <Star x={105} y={48} scale={0.9} color={palette.sun} />
    </>
  );
}

function Scalloped({ x, y, radius, color }: { x: number; y: number; radius: number; color: string }) {
  const count = 24;
  const at = (index: number) => {
    const angle = (index * 2 * Math.PI) / count;
    return `${(x + radius * Math.sin(angle)).toFixed(1)} ${(y - radius * Math.cos(angle)).toFixed(1)}`;
  };
  const bumps = Array.from({ length: count }, (_, index) => `A13 13 0 0 1 ${at(index + 1)}`);
  return <Path d={`M${at(0)}${bumps.join('')}z`} fill={color} />;
}
