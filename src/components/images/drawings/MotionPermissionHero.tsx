import { Circle, G, Path, Rect } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { darken, palette, skins } from '../parts/palette';

const steps = [14, 22, 18, 30, 26, 38];

export function MotionPermissionHero() {
  return (
    <>
      <Circle cx={120} cy={80} r={76} fill={palette.haze} />
      <Path d="M30 60H62M16 82H54M34 104H60" stroke={palette.leaf} strokeWidth={5} strokeLinecap="round" />
      <Shadow x={112} y={149} scale={0.8} color={palette.meadow} />
      <Figure
        x={104}
        y={86}
        scale={0.78}
        pose={poses.stride}
        look={{ skin: skins.tan, shirt: palette.sun, shoes: palette.pink }}
      />
      <G transform="translate(158 20)">
        <Rect x={2} y={3} width={70} height={58} rx={10} fill={darken(palette.haze, 0.08)} />
        <Rect width={70} height={58} rx={10} fill={palette.white} />
        {steps.map((height, index) => (
          <Rect
            key={height}
            x={9 + index * 9}
            y={49 - height}
            width={6}
            height={height}
            rx={3}
            fill={index === steps.length - 1 ? palette.green : palette.meadow}
          />
        ))}
      </G>
    </>
  );
}
