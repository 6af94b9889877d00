import { G, Path, Rect } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { darken, lighten, palette, skins } from '../parts/palette';
import { Cloud, Sun } from '../parts/scenery';

const skyline = [
  [0, 96, 34],
  [38, 74, 30],
  [72, 108, 40],
  [116, 62, 28],
  [148, 90, 44],
  [196, 112, 30],
  [230, 80, 38],
  [272, 100, 26],
  [302, 66, 40],
  [346, 92, 44],
] as const;

/** The ropes of the bridge, from the cable between its towers down to the road. */
const hangers = [24, 56, 88, 120, 152, 238, 270, 302, 334, 366]
  .map((x) => {
    const share = ((x + 40) % 235) / 235;
    return `M${x} ${60 + 380 * share * (1 - share)}V214`;
  })
  .join('');

/** Two runners on a bridge that leads into a town. */
export function TenKPlan() {
  return (
    <>
      <Rect width={390} height={264} fill={palette.glow} />
      <Sun x={96} y={70} />
      <Cloud x={214} y={40} scale={0.8} />
      {skyline.map(([x, height, width]) => (
        <Rect
          key={x}
          x={x}
          y={178 - height}
          width={width}
          height={height}
          rx={3}
          fill={lighten(palette.sun, 0.55)}
        />
      ))}
      <Path d="M0 176H390V264H0z" fill={palette.water} />
      <Path
        d="M40 192H96M150 186H190M286 190H350M230 200H262"
        stroke={palette.white}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <G stroke={palette.red} strokeWidth={4} fill="none">
        <Path d="M-40 60Q77.5 250 195 60 312.5 250 430 60" />
        <Path d={hangers} strokeWidth={2} />
      </G>
      <Rect x={190} y={44} width={10} height={172} rx={3} fill={palette.red} />
      <Rect y={212} width={390} height={52} fill={palette.line} />
      <Rect y={212} width={390} height={6} fill={palette.white} />
      <Shadow x={136} y={240} scale={0.9} color={darken(palette.line, 0.15)} />
      <Shadow x={262} y={240} scale={0.9} color={darken(palette.line, 0.15)} />
      <Figure
        x={128}
        y={162}
        scale={0.9}
        pose={poses.stride}
        look={{ skin: skins.tan, shirt: palette.blue, shoes: palette.pink }}
      />
      <Figure
        x={256}
        y={166}
        scale={0.9}
        pose={poses.run}
        look={{ hairdo: 'bun', hair: palette.bark, shirt: palette.green, legs: 'long', shoes: palette.sun }}
      />
    </>
  );
}
