import { Path, Rect } from 'react-native-svg';
import { blendTowards, darken, palette } from '../parts/palette';
import { Cloud, Sun } from '../parts/scenery';
import { Phone, Pin } from '../parts/things';

/** A locked phone that shows a run, half by day and half by night. */
export function AlwaysLocationPermissionHero() {
  const night = blendTowards(palette.blue, palette.ink, 0.6);
  return (
    <>
      <Path d="M120 4A76 76 0 0 0 120 156z" fill={palette.sky} />
      <Path d="M120 4A76 76 0 0 1 120 156z" fill={night} />
      <Sun x={72} y={52} scale={0.62} />
      <Cloud x={66} y={92} scale={0.5} />
      <Path d="M176 38A14 14 0 1 0 186 62 17 17 0 0 1 176 38z" fill={palette.sun} />
      <Path
        d="M160 74V74.01M182 92V92.01M164 112V112.01"
        stroke={palette.white}
        strokeWidth={3.5}
        strokeLinecap="round"
      />
      <Path
        d="M14 130C40 108 60 142 90 128 120 114 150 142 176 126 198 114 212 120 226 108"
        stroke={palette.green}
        strokeWidth={4.5}
        fill="none"
        strokeLinecap="round"
        strokeDasharray="1 9"
      />
      <Phone x={120} y={82} scale={1.08} screen={darken(night, 0.3)}>
        <Rect x={-9} y={-34} width={18} height={14} rx={3.5} fill={palette.white} />
        <Path d="M-5-34V-38A5 5 0 0 1 5-38V-34" stroke={palette.white} strokeWidth={2.8} fill="none" />
        <Path
          d="M-28 30C-14 18-6 40 8 32 18 26 22 24 28 26"
          stroke={palette.leaf}
          strokeWidth={4}
          fill="none"
          strokeLinecap="round"
          strokeDasharray="1 8"
        />
        <Pin x={2} y={30} scale={0.85} />
      </Phone>
    </>
  );
}
