import { Path } from 'react-native-svg';
import { LeaningPhone } from '../parts/LeaningPhone';
import { palette } from '../parts/palette';

export function MlAssessmentGyroInvalid() {
  return (
    <>
      <LeaningPhone tilt={38} color={palette.line} />
      <Path
        d="M82 66C92 46 108 34 128 30M128 30 114 24M128 30 119 42"
        stroke={palette.line}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </>
  );
}
