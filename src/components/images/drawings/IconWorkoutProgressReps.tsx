import { palette } from '../parts/palette';
import { Tick } from '../parts/things';

/** Lies on the bright green of a card in progress. */
export function IconWorkoutProgressReps() {
  return <Tick x={12} y={12} color={palette.ink} />;
}
