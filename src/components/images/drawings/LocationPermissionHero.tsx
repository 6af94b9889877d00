import { Circle, G, Path, Rect } from 'react-native-svg';
import { lighten, palette } from '../parts/palette';
import { Tree } from '../parts/scenery';
import { Pin } from '../parts/things';

export function LocationPermissionHero() {
  return (
    <>
      <Circle cx={120} cy={80} r={76} fill={palette.sky} />
      <Path d="M24 66 88 48V134L24 152z" fill={palette.meadow} />
      <Path d="M88 48 152 66V152L88 134z" fill={palette.haze} />
      <Path d="M152 66 216 48V134L152 152z" fill={palette.meadow} />
      <Path d="M24 108C50 96 70 92 88 96L88 112C66 108 48 114 24 126z" fill={palette.water} />
      <Path
        d="M88 96C112 102 130 128 152 134V150C126 142 112 118 88 112z"
        fill={lighten(palette.water, 0.35)}
      />
      <Path
        d="M44 134C56 118 66 126 88 120 116 114 120 96 152 100 170 102 178 96 186 88"
        stroke={palette.white}
        strokeWidth={9}
        fill="none"
        strokeLinecap="round"
      />
      <Path
        d="M44 134C56 118 66 126 88 120 116 114 120 96 152 100 170 102 178 96 186 88"
        stroke={palette.green}
        strokeWidth={4}
        fill="none"
        strokeLinecap="round"
        strokeDasharray="1 8"
      />
      <Circle cx={44} cy={134} r={6} fill={palette.white} />
      <Circle cx={44} cy={134} r={3.5} fill={palette.green} />
      <Tree x={114} y={88} scale={0.42} color={palette.green} />
      <Tree x={60} y={92} scale={0.36} color={palette.green} />
      <G>
        <Rect x={176} y={86} width={20} height={5} rx={2.5} fill={palette.leaf} />
        <Pin x={186} y={88} scale={1.5} />
      </G>
    </>
  );
}
