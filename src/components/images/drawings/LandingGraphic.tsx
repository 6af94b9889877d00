import { Circle, Path } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { lighten, palette, skins } from '../parts/palette';
import { Cloud, Grass, Pine, Sun, Tree } from '../parts/scenery';

/** Three runners in a landscape that reaches beyond both sides of the screen. */
export function LandingGraphic() {
  return (
    <>
      <Circle cx={240} cy={168} r={150} fill={palette.sky} />
      <Sun x={318} y={92} scale={1.1} />
      <Cloud x={150} y={96} />
      <Cloud x={292} y={150} scale={0.7} />
      <Path
        d="M0 262C60 214 120 206 176 230 222 196 286 184 344 220 396 206 440 222 480 250V330H0z"
        fill={palette.haze}
      />
      <Path d="M0 290C90 240 170 250 240 268 330 238 410 246 480 282V340H0z" fill={palette.meadow} />
      <Tree x={74} y={286} scale={0.8} />
      <Pine x={112} y={284} scale={0.8} />
      <Pine x={398} y={276} scale={0.9} />
      <Pine x={424} y={282} scale={0.65} />
      <Path d="M0 308C120 280 350 280 480 308V352C330 398 140 398 0 352z" fill={palette.leaf} />
      <Path d="M0 330C140 306 340 306 480 330V348C340 326 140 326 0 348z" fill={lighten(palette.sun, 0.78)} />
      <Shadow x={150} y={333} scale={0.78} color={lighten(palette.sun, 0.5)} />
      <Shadow x={248} y={331} scale={0.86} color={lighten(palette.sun, 0.5)} />
      <Shadow x={346} y={333} scale={0.78} color={lighten(palette.sun, 0.5)} />
      <Figure
        x={142}
        y={262}
        scale={0.78}
        pose={poses.run}
        look={{ skin: skins.brown, shirt: palette.sun, shoes: palette.red }}
      />
      <Figure
        x={240}
        y={256}
        scale={0.86}
        pose={poses.stride}
        look={{ hairdo: 'ponytail', shirt: palette.blue, legs: 'long', sleeves: 'none', shoes: palette.pink }}
      />
      <Figure
        x={338}
        y={262}
        scale={0.78}
        pose={poses.run}
        look={{ hair: palette.bark, skin: skins.tan, shirt: palette.green }}
      />
      <Grass x={40} y={356} />
      <Grass x={300} y={372} scale={0.9} />
      <Grass x={440} y={352} scale={0.8} />
    </>
  );
}
