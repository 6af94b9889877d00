import { G, Path, Rect } from 'react-native-svg';
import { lighten, palette } from '../parts/palette';

/** A map that is so pale that a notice can be read on it. */
export function ImageMapPlaceholder() {
  return (
    <>
      <Rect width={390} height={520} fill={palette.mist} />
      <Path d="M-10 60 120 20 196 150 60 214-10 170z" fill={palette.haze} />
      <Path d="M262 330 400 290V470L300 500z" fill={palette.haze} />
      <Path
        d="M250-10C236 70 330 110 322 190 314 262 214 280 196 360 184 420 220 470 210 530H150C164 470 122 430 134 350 148 264 262 246 268 186 274 130 180 90 196-10z"
        fill={lighten(palette.water, 0.2)}
      />
      <G stroke={palette.white} fill="none">
        <Path d="M-10 236 400 116M-10 420 400 300M70-10 176 530M310-10 380 530" strokeWidth={12} />
        <Path
          d="M-10 120 190 60M-10 320 130 280M210 250 400 196M220 440 400 388M20 530 0 380M130 180 10 220M250 530 230 420M-10 492 150 446"
          strokeWidth={6}
        />
      </G>
    </>
  );
}
