import { Circle, G, Path, Rect } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { darken, palette, skins } from '../parts/palette';
import { Cloud, Grass, Pine, Sun, Tree } from '../parts/scenery';

export function QuizWelcomeGraphic() {
  return (
    <>
      <Circle cx={172} cy={98} r={96} fill={palette.sky} />
      <Sun x={104} y={56} scale={0.7} />
      <Cloud x={222} y={44} scale={0.7} />
      <Path
        d="M0 172C40 116 96 116 140 136 190 106 250 108 290 132 314 130 332 150 344 172z"
        fill={palette.haze}
      />
      <Pine x={44} y={160} scale={0.6} />
      <Tree x={72} y={164} scale={0.55} />
      <Pine x={304} y={160} scale={0.55} />
      <Path d="M0 172C100 146 244 146 344 172 236 208 108 208 0 172z" fill={palette.leaf} />
      <Signpost x={214} y={176} />
      <Shadow x={142} y={178} scale={0.5} color={palette.green} />
      <Figure
        x={140}
        y={110}
        scale={0.66}
        pose={poses.wave}
        look={{
          hairdo: 'bun',
          skin: skins.tan,
          shirt: palette.pink,
          legs: 'long',
          sleeves: 'none',
          shoes: palette.blue,
        }}
      />
      <Grass x={96} y={184} scale={0.7} />
      <Grass x={262} y={182} scale={0.7} />
    </>
  );
}

function Signpost({ x, y }: { x: number; y: number }) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect x={-3} y={-112} width={6} height={112} rx={2} fill={palette.bark} />
      <Path d="M-8-104H34L44-94 34-84H-8z" fill={palette.sun} />
      <Path d="M8-78H-28L-38-68-28-58H8z" fill={palette.white} />
      <Path d="M-8-52H26L36-42 26-32H-8z" fill={palette.green} />
      <Path d="M-8-52H-3V-32H-8z" fill={darken(palette.green, 0.15)} />
    </G>
  );
}
