import { Circle, G, Path } from 'react-native-svg';
import { Mark } from '../parts/Mark';
import { palette } from '../parts/palette';

/** The app's sign is the T of the name. `ink` colours the other letters: light ones suit a dark background. */
export function TarvoLogo({ ink = palette.ink }: { ink?: string }) {
  return (
    <G transform="translate(-16 -12)">
      <Mark color={palette.green} />
      <G stroke={ink} strokeWidth={11} strokeLinecap="round" strokeLinejoin="round" fill="none">
        <Circle cx={111} cy={63} r={16.5} />
        <Path d="M127.5 46.5V79.5M148 46.5V79.5M148 63C148 52 154 46.5 164 46.5M177 46.5 190 79.5 203 46.5" />
        <Circle cx={229} cy={63} r={16.5} />
      </G>
    </G>
  );
}
