import { Circle, Path, Rect } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { lighten, palette, skins } from '../parts/palette';
import { Cloud, Pine } from '../parts/scenery';

/** A morning walk by the lake. */
export function WeightLossPlan() {
  return (
    <>
      <Rect width={390} height={264} fill={palette.glow} />
      <Circle cx={196} cy={128} r={58} fill={lighten(palette.sun, 0.55)} />
      <Circle cx={196} cy={128} r={42} fill={palette.sun} />
      <Cloud x={300} y={60} scale={0.9} />
      <Cloud x={116} y={76} scale={0.6} />
      <Path d="M0 140C50 100 100 104 150 136H240C290 100 340 100 390 132V180H0z" fill={palette.meadow} />
      <Pine x={36} y={146} scale={0.7} />
      <Pine x={60} y={148} scale={0.5} />
      <Pine x={356} y={142} scale={0.75} />
      <Rect y={140} width={390} height={70} fill={palette.water} />
      <Path
        d="M164 152H228M174 164H218M184 176H210"
        stroke={palette.sun}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path
        d="M40 160H80M300 168H344M100 180H128M262 154H286"
        stroke={palette.white}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Path d="M0 196C110 180 280 180 390 196V264H0z" fill={palette.leaf} />
      <Path d="M0 220C110 206 280 206 390 220V246C280 232 110 232 0 246z" fill={lighten(palette.sun, 0.78)} />
      <Shadow x={150} y={231} scale={0.7} color={lighten(palette.sun, 0.5)} />
      <Shadow x={246} y={231} scale={0.7} color={lighten(palette.sun, 0.5)} />
      <Figure
        x={150}
        y={142}
        scale={0.9}
        pose={poses.walk}
        look={{
          girth: 1.35,
          hairdo: 'bun',
          skin: skins.brown,
          shirt: palette.purple,
          legs: 'long',
          shoes: palette.pink,
        }}
      />
      <Figure
        x={246}
        y={142}
        scale={0.9}
        pose={poses.walk}
        look={{ girth: 1.3, hairdo: 'cap', hair: palette.red, shirt: palette.blue }}
      />
    </>
  );
}
