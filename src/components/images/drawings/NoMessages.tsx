import { Circle, Path, Rect } from 'react-native-svg';
import { darken, palette } from '../parts/palette';
import { Cloud, Grass, Pine, Sun, Tree } from '../parts/scenery';
import { Tick } from '../parts/things';

/** An open letter box with nothing left in it. */
export function NoMessages() {
  return (
    <>
      <Circle cx={120} cy={100} r={98} fill={palette.sky} />
      <Sun x={64} y={52} scale={0.8} />
      <Cloud x={178} y={44} scale={0.7} />
      <Path
        d="M27 130C60 104 96 116 128 112 164 106 196 110 213 130A98 98 0 0 1 211 137H29A98 98 0 0 1 27 130z"
        fill={palette.haze}
      />
      <Tree x={48} y={140} scale={0.5} />
      <Pine x={200} y={138} scale={0.5} />
      <Path d="M29 137A98 98 0 0 0 211 137C160 122 80 122 29 137z" fill={palette.leaf} />
      <Rect x={113} y={108} width={14} height={60} rx={2} fill={palette.bark} />
      <Path d="M76 116V88A24 24 0 0 1 100 64H152A24 24 0 0 1 176 88V116z" fill={palette.red} />
      <Path d="M76 116V88A24 24 0 0 1 124 88V116z" fill={darken(palette.red, 0.2)} />
      <Path d="M82 116V88A18 18 0 0 1 118 88V116z" fill={palette.ink} />
      <Path d="M76 116H124L116 132H84z" fill={darken(palette.red, 0.1)} />
      <Path d="M140 84H166V92H146V104H140z" fill={palette.sun} />
      <Tick x={176} y={66} scale={1.2} />
      <Grass x={104} y={172} scale={0.8} />
      <Grass x={138} y={174} scale={0.7} />
    </>
  );
}
