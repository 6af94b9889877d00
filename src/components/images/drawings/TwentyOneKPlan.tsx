import { Circle, Path, Rect } from 'react-native-svg';
import { Figure, poses, Shadow } from '../parts/Figure';
import { blendTowards, lighten, palette, skins } from '../parts/palette';
import { Cloud, Pine } from '../parts/scenery';

/** A runner far from town, before mountains in the evening light. */
export function TwentyOneKPlan() {
  const peak = blendTowards(palette.purple, palette.water, 0.62);
  const nearPeak = blendTowards(palette.purple, palette.water, 0.42);
  return (
    <>
      <Rect width={390} height={264} fill={palette.lilac} />
      <Circle cx={120} cy={92} r={46} fill={lighten(palette.pink, 0.62)} />
      <Circle cx={120} cy={92} r={32} fill={lighten(palette.pink, 0.2)} />
      <Cloud x={214} y={44} scale={0.8} />
      <Path d="M-20 190 70 96 120 146 204 56 300 160 346 112 420 190z" fill={peak} />
      <Path d="M204 56 178 84 192 92 204 82 218 94 230 84z" fill={palette.white} />
      <Path d="M70 96 52 115 64 122 72 114 82 120 88 114z" fill={palette.white} />
      <Path d="M-20 214 60 146 130 196 236 128 330 196 410 150V220z" fill={nearPeak} />
      <Path d="M0 214C110 184 250 188 390 166V264H0z" fill={palette.green} />
      <Pine x={40} y={208} scale={0.75} color={palette.deepGreen} />
      <Pine x={66} y={204} scale={0.55} color={palette.deepGreen} />
      <Pine x={352} y={176} scale={0.7} color={palette.deepGreen} />
      <Path d="M0 240C110 214 250 216 390 194V216C250 238 110 238 0 264z" fill={palette.glow} />
      <Shadow x={206} y={223} scale={0.8} color={lighten(palette.sun, 0.45)} />
      <Figure
        x={200}
        y={142}
        scale={0.92}
        pose={{ ...poses.stride, lean: 15 }}
        look={{ hairdo: 'cap', hair: palette.blue, skin: skins.tan, shirt: palette.sun }}
      />
    </>
  );
}
