import { Circle, Path } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { lighten, palette, skins } from '../parts/palette';
import { Cloud, Grass, Pine } from '../parts/scenery';

/** A runner walks home into the evening. */
export function AccountDeletedGraphic() {
  return (
    <>
      <Circle cx={140} cy={100} r={98} fill={palette.glow} />
      <Circle cx={104} cy={112} r={44} fill={lighten(palette.sun, 0.5)} />
      <Circle cx={104} cy={112} r={32} fill={palette.sun} />
      <Cloud x={196} y={60} scale={0.7} />
      <Cloud x={84} y={52} scale={0.5} />
      <Path d="M0 167C36 116 100 116 140 132 190 108 246 112 280 167z" fill={palette.haze} />
      <Pine x={232} y={158} scale={0.7} />
      <Pine x={254} y={160} scale={0.5} />
      <Path d="M0 167C80 142 200 142 280 167 200 206 80 206 0 167z" fill={palette.leaf} />
      <Path
        d="M94 150.2C116 158 162 160 146 174 137 182 122 188 116 196.8Q150 198 190 192.5C196 180 216 168 174 158.5 146 152.5 122 151.5 108 149z"
        fill={lighten(palette.sun, 0.78)}
      />
      <Shadow x={166} y={179} scale={0.5} color={lighten(palette.sun, 0.45)} />
      <Figure
        x={164}
        y={118}
        scale={0.6}
        facing="left"
        pose={{ ...poses.walk, farArm: { upper: 140, elbow: 22 } }}
        look={{ skin: skins.tan, shirt: palette.blue, legs: 'long', hairdo: 'short' }}
      />
      <Grass x={48} y={176} scale={0.7} />
    </>
  );
}
