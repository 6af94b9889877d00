import { Circle, G, Path, Rect } from 'react-native-svg';
import { Mark } from '../parts/Mark';
import { darken, palette } from '../parts/palette';
import { Cloud, Pine, Tree } from '../parts/scenery';
import { Phone } from '../parts/things';

export function AppUpdateHero() {
  return (
    <>
      <Circle cx={125} cy={88} r={84} fill={palette.sky} />
      <Cloud x={62} y={62} scale={0.75} />
      <Cloud x={198} y={92} scale={0.6} />
      <Path d="M0 152C70 122 180 122 250 152 180 186 70 186 0 152z" fill={palette.leaf} />
      <Tree x={44} y={152} scale={0.6} />
      <Pine x={212} y={150} scale={0.65} />
      <Phone x={125} y={86} scale={1.16} screen={palette.dew}>
        <G transform="translate(-20 -32) scale(0.4)">
          <Rect width={100} height={100} rx={23} fill={palette.green} />
          <Mark color={palette.white} />
        </G>
        <Rect x={-20} y={22} width={40} height={6} rx={3} fill={palette.meadow} />
        <Rect x={-20} y={22} width={28} height={6} rx={3} fill={palette.green} />
      </Phone>
      <G transform="translate(168 42)">
        <Circle r={19} fill={palette.sun} />
        <Path
          d="M0 9V-8M-7.5-1 0-8.5 7.5-1"
          stroke={palette.white}
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </G>
      <Circle cx={82} cy={130} r={5} fill={darken(palette.sun, 0.05)} />
      <Circle cx={70} cy={28} r={4} fill={palette.pink} />
    </>
  );
}
