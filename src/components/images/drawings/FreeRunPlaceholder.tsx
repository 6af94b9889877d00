import { Circle, Path, Rect } from 'react-native-svg';
import { Figure, poses } from '../parts/Figure';
import { palette } from '../parts/palette';

/** Shown as small as an icon, so there is one runner and little else. */
export function FreeRunPlaceholder() {
  return (
    <>
      <Rect width={96} height={96} fill={palette.haze} />
      <Circle cx={19} cy={21} r={9} fill={palette.sun} />
      <Path d="M0 74C30 66 66 66 96 74V96H0z" fill={palette.leaf} />
      <Figure
        x={44}
        y={48}
        scale={0.42}
        pose={poses.stride}
        look={{ shirt: palette.blue, shoes: palette.red }}
      />
    </>
  );
}
