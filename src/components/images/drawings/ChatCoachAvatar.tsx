import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { darken, palette, skins } from '../parts/palette';

/** The coach, with cap and whistle. */
export function ChatCoachAvatar() {
  const skin = skins.tan;
  return (
    <>
      <Circle cx={48} cy={48} r={48} fill={palette.meadow} />
      <Path d="M14 82C16 68 30 64 40 62H56C66 64 80 68 82 82A48 48 0 0 1 14 82z" fill={palette.blue} />
      <Path d="M40 52H56V63C56 70 40 70 40 63z" fill={darken(skin, 0.18)} />
      <Path
        d="M38 61 48 74 58 61"
        stroke={palette.white}
        strokeWidth={2.5}
        fill="none"
        strokeLinejoin="round"
      />
      <G>
        <Ellipse cx={30.5} cy={43} rx={3.5} ry={5} fill={darken(skin, 0.1)} />
        <Ellipse cx={65.5} cy={43} rx={3.5} ry={5} fill={darken(skin, 0.1)} />
        <Path d="M31 34H65V44C65 54 57 61 48 61S31 54 31 44z" fill={skin} />
      </G>
      <Path d="M29 36C28 18 38 13 48 13S68 18 67 36z" fill={palette.red} />
      <Path
        d="M26 36C34 31 62 31 70 36 71 38 70 39.5 68 39.5 56 36.5 40 36.5 28 39.5 26 39.5 25 38 26 36z"
        fill={darken(palette.red, 0.18)}
      />
      <Path d="M41 44.5V45.5M55 44.5V45.5" stroke={palette.ink} strokeWidth={3.6} strokeLinecap="round" />
      <Path
        d="M41.5 51.5C44 55 52 55 54.5 51.5"
        stroke={palette.ink}
        strokeWidth={2.4}
        strokeLinecap="round"
        fill="none"
      />
      <Rect x={43} y={74} width={13} height={6} rx={2} fill={palette.sun} />
      <Circle cx={45} cy={79} r={5} fill={palette.sun} />
    </>
  );
}
