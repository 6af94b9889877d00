import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { Laurel, Star } from '../parts/honours';
import { enamel, metals, useMetal } from '../parts/metal';
import { blendTowards, darken, palette } from '../parts/palette';

export const lowerStreakTrophies = [
  () => <Cup color={blendTowards(palette.sun, palette.red, 0.5)} />,
  () => <Cup color={palette.green} />,
  () => <Cup color={palette.blue} />,
  () => <Cup color={palette.pink} />,
  () => <Cup color={palette.purple} />,
] as const;

export const higherStreakTrophies = [
  () => <Shield color={palette.blue} />,
  () => <Shield color={palette.green} />,
  () => <Shield color={palette.red} />,
  () => <Shield color={palette.sun} />,
  () => <Shield color={palette.purple} />,
] as const;

/** A golden cup. The screen writes the number of runs on its coloured front. */
function Cup({ color }: { color: string }) {
  const gold = useMetal(metals.gold);
  const front = useMetal(enamel(color));
  return (
    <>
      {gold.paints}
      {front.paints}
      <Path d={handles} stroke={darken(metals.gold.deep, 0.2)} strokeWidth={11} fill="none" />
      <Path d={handles} stroke={metals.gold.middle} strokeWidth={7} fill="none" />
      <Path d="M66 160H90L94 186H62z" fill={gold.hollow} />
      <Path d="M22 32H134V94C134 144 110 174 78 174S22 144 22 94z" fill={gold.raised} />
      <Path d="M32 42H124V95C124 138 104 164 78 164S32 138 32 95z" fill={gold.hollow} />
      <Path d="M36 42H120V95C120 135 101 160 78 160S36 135 36 95z" fill={front.raised} />
      <Path d="M36 42H58C52 80 56 122 70 159 49 155 36 131 36 95z" fill={palette.white} opacity={0.18} />
      <Ellipse cx={78} cy={28} rx={64} ry={9} fill={gold.raised} />
      <Ellipse cx={78} cy={27} rx={55} ry={5} fill={metals.gold.deep} />
      <Ellipse cx={78} cy={172} rx={15} ry={5} fill={gold.raised} />
      <Path d="M52 184H104L112 196H44z" fill={gold.raised} />
      <Rect x={36} y={194} width={84} height={13} rx={4} fill={palette.ink} />
      <Rect x={60} y={198} width={36} height={5} rx={2} fill={metals.gold.middle} />
    </>
  );
}

const handles =
  'M28 46H18C6 46 6 60 8 72 11 92 24 104 40 108M128 46H138C150 46 150 60 148 72 145 92 132 104 116 108';

/** A shield with laurels and three stars. The screen writes the number of runs on its white front. */
function Shield({ color }: { color: string }) {
  const gold = useMetal(metals.gold);
  const border = useMetal(enamel(color));
  return (
    <>
      {gold.paints}
      {border.paints}
      <Laurel x={78} y={202} scale={1.04} color={metals.gold.middle} />
      <Path d={outline} transform="translate(0 3)" fill={darken(metals.gold.deep, 0.2)} />
      <Path d={outline} fill={gold.raised} />
      <Path
        d="M78 27C98 40 122 45 145 43V100C145 143 111 167 78 182 45 167 11 143 11 100V43C34 45 58 40 78 27z"
        fill={border.raised}
      />
      <Path
        d="M78 37C97 49 118 54 137 52V100C137 138 107 159 78 172 49 159 19 138 19 100V52C38 54 59 49 78 37z"
        fill={gold.hollow}
      />
      <Path
        d="M78 41C97 52 116 57 133 56V100C133 135 105 155 78 168 51 155 23 135 23 100V56C40 57 59 52 78 41z"
        fill={palette.white}
      />
      <Star x={78} y={21} scale={1.3} color={metals.gold.deep} />
      <Star x={78} y={19} scale={1.3} color={metals.gold.middle} />
      <Star x={36} y={27} scale={0.75} color={metals.gold.middle} />
      <Star x={120} y={27} scale={0.75} color={metals.gold.middle} />
      <Path d="M36 184C60 192 96 192 120 184L126 200C98 209 58 209 30 200z" fill={gold.raised} />
      <Circle cx={78} cy={196.5} r={4} fill={color} />
    </>
  );
}

const outline =
  'M78 21C98 35 124 40 150 37V100C150 146 114 172 78 188 42 172 6 146 6 100V37C32 40 58 35 78 21z';
