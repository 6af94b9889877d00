import { Circle, G, Path, Rect } from 'react-native-svg';
import { Laurel, Star } from '../parts/honours';
import { darken, lighten, palette } from '../parts/palette';

/** A cup; the number of runs is written on its pale front. */
const cup = (color: string) => () => (
  <>
    <Path
      d="M30 48H16C6 48 6 62 8 74 11 92 24 104 42 108M126 48H140C150 48 150 62 148 74 145 92 132 104 114 108"
      stroke={darken(color, 0.18)}
      strokeWidth={8}
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M66 164H90V184H66z" fill={darken(color, 0.18)} />
    <Path d="M24 34H132V96C132 144 108 172 78 172S24 144 24 96z" fill={color} />
    <Path d="M78 34H132V96C132 144 108 172 78 172z" fill={darken(color, 0.08)} />
    <Path d="M34 46H122V96C122 138 102 162 78 162S34 138 34 96z" fill={lighten(color, 0.82)} />
    <Rect x={17} y={24} width={122} height={14} rx={7} fill={darken(color, 0.12)} />
    <Path d="M50 180H106L112 194H44z" fill={color} />
    <Rect x={36} y={192} width={84} height={12} rx={5} fill={palette.ink} />
  </>
);

export const lowerStreakTrophies = [
  cup(palette.sun),
  cup(palette.green),
  cup(palette.blue),
  cup(palette.pink),
  cup(palette.purple),
] as const;

/** A crowned shield among laurels; the number of runs is written on its white front. */
const shield = (color: string) => () => (
  <>
    <Laurel x={78} y={190} scale={0.97} color={lighten(palette.sun, 0.4)} />
    <Path
      d="M78 26C96 40 116 44 136 42V104C136 146 108 170 78 184 48 170 20 146 20 104V42C40 44 60 40 78 26z"
      fill={color}
    />
    <Path d="M78 26C96 40 116 44 136 42V104C136 146 108 170 78 184z" fill={darken(color, 0.1)} />
    <Path
      d="M78 40C94 51 110 54 126 53V104C126 139 103 160 78 172 53 160 30 139 30 104V53C46 54 62 51 78 40z"
      fill={palette.white}
    />
    <Star x={78} y={22} scale={1.25} color={palette.sun} />
    <Star x={40} y={34} scale={0.7} color={palette.sun} />
    <Star x={116} y={34} scale={0.7} color={palette.sun} />
    <G>
      <Path d="M36 184C60 192 96 192 120 184L126 200C98 209 58 209 30 200z" fill={palette.sun} />
      <Circle cx={78} cy={196.5} r={4} fill={palette.white} />
    </G>
  </>
);

export const higherStreakTrophies = [
  shield(palette.blue),
  shield(palette.green),
  shield(palette.red),
  shield(palette.sun),
  shield(palette.purple),
] as const;
