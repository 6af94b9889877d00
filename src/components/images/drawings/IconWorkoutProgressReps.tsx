import { palette } from '../parts/palette';
import { Tick } from '../parts/things';

/** Dark, because it stands on bright green. */
export function IconWorkoutProgressReps() {
  return <Tick x={12} y={12} color={palette.ink} />;
}
