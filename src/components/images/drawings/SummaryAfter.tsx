import { Figure, poses, Shadow } from '../parts/Figure';
import { palette } from '../parts/palette';

export function SummaryAfter() {
  return (
    <>
      <Shadow x={58} y={204} scale={0.9} color={palette.haze} />
      <Figure
        x={58}
        y={106}
        facing="left"
        pose={poses.handsOnHips}
        look={{ girth: 1.08, shirt: palette.green, hair: palette.bark }}
      />
    </>
  );
}
