import { Circle, G, Path, Rect } from 'react-native-svg';
import { darken, lighten, palette } from '../parts/palette';
import { Phone, Tick } from '../parts/things';

export function NotificationsPermissionHero() {
  return (
    <>
      <Circle cx={120} cy={80} r={76} fill={palette.glow} />
      <Phone x={120} y={84} scale={1.12} screen={palette.dew}>
        <Path
          d="M-28 34C-12 22 10 24 28 36V50.5A7.5 7.5 0 0 1 20.5 58H-20.5A7.5 7.5 0 0 1-28 50.5z"
          fill={palette.leaf}
        />
        <Circle cx={12} cy={12} r={8} fill={palette.sun} />
      </Phone>
      <Message x={50} y={46} color={palette.green} />
      <Message x={62} y={84} color={palette.blue} />
      <G transform="translate(190 40) rotate(14)">
        <Circle cy={17} r={6} fill={darken(palette.sun, 0.25)} />
        <Path
          d="M0-24C-12-24-17-15-17-5-17 6-20 8-23 14H23C20 8 17 6 17-5 17-15 12-24 0-24z"
          fill={palette.sun}
        />
        <Path d="M0-24C12-24 17-15 17-5 17 6 20 8 23 14H8C8-4 8-16 0-24z" fill={darken(palette.sun, 0.1)} />
        <Circle cy={-25} r={4} fill={darken(palette.sun, 0.1)} />
      </G>
      <Circle cx={208} cy={24} r={8} fill={palette.red} />
    </>
  );
}

function Message({ x, y, color }: { x: number; y: number; color: string }) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect x={1} y={3} width={112} height={32} rx={9} fill={lighten(palette.ink, 0.82)} />
      <Rect width={112} height={32} rx={9} fill={palette.white} />
      <Tick x={17} y={16} scale={0.8} color={color} />
      <Path d="M36 12H82" stroke={palette.ink} strokeWidth={4} strokeLinecap="round" />
      <Path d="M36 21H98" stroke={palette.line} strokeWidth={4} strokeLinecap="round" />
    </G>
  );
}
