import { Circle, G, Path } from 'react-native-svg';
import { mark } from './markShape';

/** The app's sign, in a square of 100 by 100 units. */
export function Mark({ color }: { color: string }) {
  return (
    <G stroke={color} strokeWidth={mark.lineWidth} strokeLinecap="round" fill="none">
      <Circle {...mark.head} fill={color} stroke="none" />
      <Path d={mark.arms} />
      <Path d={mark.body} />
    </G>
  );
}
