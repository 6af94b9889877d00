import { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../parts/palette';

/** The path of a run on a map, simple enough to be shown as small as an icon. */
export function HistoryRunThumbnail() {
  return (
    <>
      <Rect width={96} height={96} fill={palette.haze} />
      <Path d="M60-4 100 8V52L70 44z" fill={palette.water} />
      <Path
        d="M-4 26 100 70M26-4 10 100M80-4 52 100M-4 74 50 58"
        stroke={palette.white}
        strokeWidth={7}
        fill="none"
      />
      <Path
        d="M20 76C14 52 30 42 46 48 64 54 78 42 72 22"
        stroke={palette.green}
        strokeWidth={7}
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx={20} cy={76} r={7} fill={palette.white} stroke={palette.green} strokeWidth={4} />
      <Circle cx={72} cy={22} r={7} fill={palette.white} stroke={palette.red} strokeWidth={4} />
    </>
  );
}
