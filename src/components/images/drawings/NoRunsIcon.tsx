import { Circle, Path } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { palette, skins } from '../parts/palette';
import { Cloud, Grass, Pine, Sun, Tree } from '../parts/scenery';

/** An empty path, and a runner who is about to set off. */
export function NoRunsIcon() {
  return (
    <>
      <Circle cx={120} cy={100} r={98} fill={palette.sky} />
      <Sun x={170} y={52} scale={0.8} />
      <Cloud x={100} y={48} scale={0.6} />
      <Path d="M24 122C60 96 96 108 128 104 164 98 196 102 216 122L210 140H30z" fill={palette.haze} />
      <Pine x={186} y={122} scale={0.5} />
      <Pine x={204} y={128} scale={0.4} />
      <Tree x={52} y={124} scale={0.45} />
      <Path d="M27 130A98 98 0 0 0 213 130C160 114 80 114 27 130z" fill={palette.leaf} />
      <Path
        d="M126 118C150 132 118 142 108 154 98 168 112 184 128 197.6L84 191C72 170 84 152 104 144 124 136 132 128 118 118z"
        fill={palette.glow}
      />
      <Grass x={176} y={160} scale={0.8} />
      <Shadow x={82} y={172} scale={0.6} color={palette.green} />
      <Figure
        x={80}
        y={116}
        scale={0.58}
        pose={poses.handsOnHips}
        look={{ hairdo: 'ponytail', skin: skins.tan, shirt: palette.red, legs: 'long', shoes: palette.blue }}
      />
    </>
  );
}
