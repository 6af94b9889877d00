import { Path, Rect } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { lighten, palette, skins } from '../parts/palette';
import { Cloud, Pine, Sun, Tree } from '../parts/scenery';

/** A run in the park. */
export function FiveKPlan() {
  return (
    <>
      <Rect width={390} height={264} fill={palette.sky} />
      <Sun x={300} y={58} />
      <Cloud x={196} y={54} scale={0.9} />
      <Cloud x={352} y={98} scale={0.7} />
      <Path d="M0 164C60 126 120 122 190 146 260 116 330 122 390 154V264H0z" fill={palette.haze} />
      <Path d="M0 186C90 160 180 168 240 176 300 160 350 164 390 178V264H0z" fill={palette.meadow} />
      <Tree x={48} y={192} scale={1.05} />
      <Tree x={92} y={190} scale={0.8} />
      <Tree x={340} y={186} scale={0.95} />
      <Pine x={372} y={190} scale={0.8} />
      <Path d="M0 204C110 186 280 186 390 204V264H0z" fill={palette.leaf} />
      <Path d="M0 220C110 204 280 204 390 220V246C280 230 110 230 0 246z" fill={lighten(palette.sun, 0.78)} />
      <Shadow x={204} y={224} scale={0.9} color={lighten(palette.sun, 0.5)} />
      <Figure
        x={196}
        y={146}
        scale={0.9}
        pose={poses.stride}
        look={{
          hairdo: 'ponytail',
          skin: skins.brown,
          shirt: palette.pink,
          legs: 'long',
          sleeves: 'none',
          shoes: palette.blue,
        }}
      />
    </>
  );
}
