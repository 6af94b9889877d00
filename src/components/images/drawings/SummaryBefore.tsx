import { Figure, poses, Shadow } from '../parts/Figure';
import { palette } from '../parts/palette';

export function SummaryBefore() {
  return (
    <>
      <Shadow x={58} y={204} scale={0.9} color={palette.mist} />
      <Figure
        x={54}
        y={106}
        pose={poses.slouch}
        look={{
          girth: 1.75,
          shirt: palette.line,
          trousers: palette.ink,
          legs: 'long',
          shoes: palette.line,
          hair: palette.bark,
        }}
      />
    </>
  );
}
