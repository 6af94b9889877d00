import { Circle, Path } from 'react-native-svg';
import { darken, lighten, palette } from '../parts/palette';
import { Cloud, Pine, Sun, Tree } from '../parts/scenery';

export function RequestSentGraphic() {
  return (
    <>
      <Circle cx={140} cy={100} r={98} fill={palette.sky} />
      <Sun x={84} y={58} scale={0.7} />
      <Cloud x={226} y={132} scale={0.6} />
      <Cloud x={70} y={108} scale={0.6} />
      <Path d="M0 170C36 126 100 126 140 142 190 118 246 122 280 170z" fill={palette.haze} />
      <Tree x={46} y={166} scale={0.6} />
      <Pine x={236} y={164} scale={0.6} />
      <Path d="M0 170C80 148 200 148 280 170 200 206 80 206 0 170z" fill={palette.leaf} />
      <Path
        d="M62 168C92 172 128 160 126 136 124 118 98 118 100 136 102 154 140 148 160 108"
        fill="none"
        stroke={palette.green}
        strokeWidth={3}
        strokeLinecap="round"
        strokeDasharray="1 8"
      />
      <Path d="M214 44 122 74 154 88z" fill={palette.white} />
      <Path d="M214 44 154 88 160 118z" fill={darken(palette.water, 0.2)} />
      <Path d="M214 44 168 94 160 118z" fill={darken(palette.water, 0.34)} />
      <Path d="M214 44 168 94 198 110z" fill={lighten(palette.water, 0.35)} />
    </>
  );
}
