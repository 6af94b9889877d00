import { LeaningPhone } from '../parts/LeaningPhone';
import { palette } from '../parts/palette';
import { Tick } from '../parts/things';

export function MlAssessmentGyroValid() {
  return (
    <>
      <LeaningPhone tilt={66} color={palette.green} />
      <Tick x={92} y={62} scale={2} />
    </>
  );
}
