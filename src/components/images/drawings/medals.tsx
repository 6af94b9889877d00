import { Circle, G, Path, Rect } from 'react-native-svg';
import { Laurel, Star } from '../parts/honours';
import { enamel, Gleam, metals, useMetal } from '../parts/metal';
import { darken, lighten, palette } from '../parts/palette';

export const FiveKMedal = () => <Medal kind="silver" ribbon={palette.green} />;
export const TenKMedal = () => <Medal kind="gold" ribbon={palette.red} />;

/** A medal on a ribbon. The screen writes the distance on its empty front. */
function Medal({ kind, ribbon }: { kind: keyof typeof metals; ribbon: string }) {
  const metal = useMetal(metals[kind]);
  return (
    <>
      {metal.paints}
      <Path d="M52 0H94L120 50 86 64z" fill={ribbon} />
      <Path d="M158 0H116L90 50 124 64z" fill={darken(ribbon, 0.16)} />
      <Path d="M66 0H78L108 56 98 60z" fill={lighten(ribbon, 0.7)} />
      <Path d="M144 0H132L102 56 112 60z" fill={lighten(ribbon, 0.55)} />
      <Path d={scallop(105, 119, 84)} fill={darken(metals[kind].deep, 0.18)} />
      <Path d={scallop(105, 116, 84)} fill={metal.raised} />
      <Circle cx={105} cy={116} r={77} fill={metal.hollow} />
      <Circle cx={105} cy={116} r={71} fill={metal.raised} />
      <Gleam x={105} y={116} radius={71} />
      <Star x={105} y={168} scale={0.8} color={metals[kind].deep} />
      <Star x={84} y={164} scale={0.5} color={metals[kind].deep} />
      <Star x={126} y={164} scale={0.5} color={metals[kind].deep} />
    </>
  );
}

export function FirstRunTrophyBase() {
  const gold = useMetal(metals.gold);
  return (
    <>
      {gold.paints}
      <Laurel x={105} y={197} scale={1.33} color={palette.leaf} />
      <Circle cx={105} cy={111} r={78} fill={darken(metals.gold.deep, 0.18)} />
      <Circle cx={105} cy={108} r={78} fill={gold.raised} />
      <Circle cx={105} cy={108} r={71} fill={gold.hollow} />
      <Circle cx={105} cy={108} r={65} fill={gold.raised} />
      <Gleam x={105} y={108} radius={65} />
      <Star x={105} y={32} scale={1.7} color={darken(palette.red, 0.3)} />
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

/** A gem with a dot for each of the seven days of a week in which every run was done. */
export function PerfectWeekMedal() {
  const gold = useMetal(metals.gold);
  const stone = useMetal(enamel(palette.green));
  return (
    <>
      {gold.paints}
      {stone.paints}
      <Diamond side={140} y={108} fill={darken(metals.gold.deep, 0.18)} />
      <Diamond side={140} y={105} fill={gold.raised} />
      <Diamond side={122} y={105} fill={gold.hollow} />
      <Diamond side={114} y={105} fill={stone.raised} />
      <Path d="M105 30V58L58 105H30z" fill={palette.white} opacity={0.34} />
      <Path d="M105 30V58L152 105H180z" fill={palette.white} opacity={0.14} />
      <Path d="M105 180V152L58 105H30z" fill={palette.ink} opacity={0.08} />
      <Path d="M105 180V152L152 105H180z" fill={palette.ink} opacity={0.22} />
      <G transform="translate(105 98)">
        <Path
          d="M-26 2-8 20 28-18"
          stroke={palette.white}
          strokeWidth={15}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </G>
      {week.map((day) => (
        <Circle
          key={day}
          cx={63 + day * 14}
          cy={143 + Math.abs(day - 3) * -7}
          r={4.5}
          fill={metals.gold.light}
        />
      ))}
    </>
  );
}

const Diamond = ({ side, y, fill }: { side: number; y: number; fill: string }) => (
  <Rect
    x={105 - side / 2}
    y={y - side / 2}
    width={side}
    height={side}
    rx={side / 8}
    transform={`rotate(45 105 ${y})`}
    fill={fill}
  />
);

/** The outline of a disc with a scalloped edge. */
function scallop(x: number, y: number, radius: number) {
  const count = 24;
  const at = (index: number) => {
    const angle = (index * 2 * Math.PI) / count;
    return `${(x + radius * Math.sin(angle)).toFixed(1)} ${(y - radius * Math.cos(angle)).toFixed(1)}`;
  };
  const bumps = Array.from({ length: count }, (_, index) => `A13 13 0 0 1 ${at(index + 1)}`);
  return `M${at(0)}${bumps.join('')}z`;
}
