import { Circle, G, Path } from 'react-native-svg';
import { Mark } from '../parts/Mark';
import { palette } from '../parts/palette';

/** The sign is the first letter of the name. */
export function TarvoLogo() {
  return (
    <G transform="translate(-16 -12)">
      <Mark color={palette.green} />
      <G stroke={palette.ink} strokeWidth={11} strokeLinecap="round" strokeLinejoin="round" fill="none">
        <Circle cx={111} cy={63} r={16.5} />
        <Path d="M127.500 46.500V79.500M148 46.500V79.500M148 63C148 52 154 46.500 164 46.500M177 46.500 190 79.500 203 46.500" />
        <Circle cx={229} cy={63} r={16.5} />
      </G>
    </G>
  );
}
