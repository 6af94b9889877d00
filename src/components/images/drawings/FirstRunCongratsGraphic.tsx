import { Circle, Path } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { darken, lighten, palette, skins } from '../parts/palette';
import { Cloud, Pine, Tree } from '../parts/scenery';
import { Confetti } from '../parts/things';

export function FirstRunCongratsGraphic() {
  return (
    <>
      <Circle cx={172} cy={98} r={96} fill={palette.glow} />
      <Cloud x={104} y={74} scale={0.7} />
      <Cloud x={246} y={92} scale={0.6} />
      <Path d="M0 173C44 118 120 122 172 140 224 118 300 116 343 173z" fill={palette.haze} />
      <Tree x={50} y={164} scale={0.6} />
      <Pine x={296} y={164} scale={0.65} />
      <Path d="M0 173C100 148 243 148 343 173 236 206 108 206 0 173z" fill={palette.leaf} />
      <Path d="M0 173C100 158 243 158 343 173 243 170 100 170 0 173z" fill={lighten(palette.sun, 0.78)} />
      <Shadow x={172} y={173} scale={0.6} color={lighten(palette.sun, 0.45)} />
      <Path
        d="M160 84C130 70 116 98 88 88 74 84 66 92 58 100L62 108C72 100 80 94 92 98 118 106 134 84 158 96z"
        fill={palette.red}
      />
      <Figure
        x={170}
        y={106}
        scale={0.72}
        pose={{
          ...poses.stride,
          lean: 0,
          head: -8,
          nearArm: { upper: 152, elbow: 10 },
          farArm: { upper: 122, elbow: 30 },
        }}
        look={{
          hairdo: 'ponytail',
          hair: palette.bark,
          skin: skins.light,
          shirt: palette.blue,
          sleeves: 'none',
          shoes: palette.pink,
        }}
      />
      <Path
        d="M158 84C176 74 184 92 204 90 230 88 240 74 262 82 274 86 282 84 288 78L290 88C282 94 272 96 260 92 240 84 232 98 206 100 184 102 184 88 158 97z"
        fill={darken(palette.red, 0.06)}
      />
      <Confetti x={172} y={100} scale={0.9} />
    </>
  );
}
