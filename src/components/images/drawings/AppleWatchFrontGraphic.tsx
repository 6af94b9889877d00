import { Circle, Path, Rect } from 'react-native-svg';
import { Figure, poses } from '../parts/Figure';
import { darken, palette } from '../parts/palette';

export function AppleWatchFrontGraphic() {
  return (
    <>
      <Path
        d="M30 52 36 8C37 3 40 0 45 0H77C82 0 85 3 86 8L92 52zM30 135 36 179C37 184 40 187 45 187H77C82 187 85 184 86 179L92 135z"
        fill={palette.green}
      />
      <Path d="M30 52 32 38H90L92 52zM30 135 32 149H90L92 135z" fill={darken(palette.green, 0.2)} />
      <Rect x={107} y={74} width={8} height={20} rx={3.5} fill={palette.line} />
      <Rect x={106} y={104} width={5} height={20} rx={2.5} fill={darken(palette.line, 0.15)} />
      <Rect x={12} y={38} width={98} height={111} rx={27} fill={palette.line} />
      <Rect x={16} y={42} width={90} height={103} rx={23} fill={palette.ink} />
      <Circle cx={61} cy={84} r={29} stroke={darken(palette.green, 0.65)} strokeWidth={6} fill="none" />
      <Path
        d="M61 55A29 29 0 1 1 33.4 93"
        stroke={palette.green}
        strokeWidth={6}
        strokeLinecap="round"
        fill="none"
      />
      <Figure
        x={60}
        y={84}
        scale={0.19}
        pose={poses.stride}
        look={{ shirt: palette.sun, trousers: palette.blue }}
      />
      <Path d="M44 129H78" stroke={palette.white} strokeWidth={6} strokeLinecap="round" />
    </>
  );
}
