import { palette } from '../parts/palette';
import { Tick } from '../parts/things';

/** White, because it stands on the theme's green. */
export function MlAssessmentDetectedPosition() {
  return <Tick x={28} y={28} scale={28 / 12} color={palette.white} mark={palette.green} />;
}
