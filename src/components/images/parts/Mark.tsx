import { Circle, G, Path } from 'react-native-svg';
import { mark } from './markShape';

/** On a field of 100 by 100. */
export function Mark({ color }: { color: string }) {
  return (
    <G stroke={color} strokeWidth={mark.lineWidth} strokeLinecap="round" fill="none">
      <Circle {...mark.head} fill={color} stroke="none" />
      <Path d={mark.arms} />
      <Path d={mark.body} />
    </G>
  );
}
