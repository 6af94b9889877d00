import { Path } from 'react-native-svg';
import { Figure, poses } from '../parts/Figure';
import { palette } from '../parts/palette';

export function MlAssessmentDetectingPosition() {
  return (
    <>
      <Figure x={59} y={57} scale={0.54} pose={poses.stand} look={{ shirt: palette.green }} />
      <Path
        d="M6 28V14A8 8 0 0 1 14 6H28M92 6H106A8 8 0 0 1 114 14V28M114 92V106A8 8 0 0 1 106 114H92M28 114H14A8 8 0 0 1 6 106V92"
        stroke={palette.green}
        strokeWidth={6}
        strokeLinecap="round"
        fill="none"
      />
    </>
  );
}
