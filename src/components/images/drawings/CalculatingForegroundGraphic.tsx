import { Path } from 'react-native-svg';
import { Figure, poses } from '../parts/Figure';
import { palette, skins } from '../parts/palette';
import { Grass, Pine, Tree } from '../parts/scenery';

/** Stands in front of the progress ring. It leaves the ring's middle free, and most of its line. */
export function CalculatingForegroundGraphic() {
  return (
    <>
      <Path d="M0 170C40 144 84 158 124 160 170 162 208 144 248 170z" fill={palette.meadow} />
      <Pine x={222} y={164} scale={0.85} />
      <Tree x={198} y={164} scale={0.5} />
      <Path d="M0 170C70 158 178 158 248 170 216 194 32 194 0 170z" fill={palette.leaf} />
      <Figure
        x={38}
        y={130}
        scale={0.42}
        pose={poses.stride}
        look={{ hairdo: 'ponytail', skin: skins.brown, shirt: palette.sun, legs: 'long' }}
      />
      <Grass x={76} y={178} scale={0.6} />
      <Grass x={168} y={180} scale={0.6} />
    </>
  );
}
