import { G, Text } from 'react-native-svg';
import { theme } from '@/theme/theme';

interface WordProps {
  children: string;
  x: number;
  /** Of the middle of its letters. */
  y: number;
  size: number;
  /** A colour, or a gradient of the drawing. */
  fill: string;
  /** Makes it look carved: the light or the shadow on its lower edge. */
  edge?: string;
  letterSpacing?: number;
  /** A longer word gets smaller letters. */
  room?: number;
}

const { fontFamily } = theme.text.display;
/** From the middle of a capital down to the line that it stands on, in both typefaces. */
const halfCapital = 0.36;

/** How wide a word is at most, of its size. */
const measure = (word: string) => [...word].reduce((width, letter) => width + measureLetter(letter), 0);

function measureLetter(letter: string) {
  if (/[mw]/i.test(letter)) return 0.95;
  return /[fijlrtI1.! ]/.test(letter) ? 0.48 : 0.74;
}

/** A word within an `Svg`, where gradients and sizes are the same on all platforms. */
export function Word({ children, x, y, size: fullSize, fill, edge, letterSpacing, room }: WordProps) {
  const size = room ? Math.min(fullSize, room / measure(children)) : fullSize;
  const line = { x, y: y + halfCapital * size, fontFamily, fontSize: size, letterSpacing };
  return (
    <G>
      {edge && (
        <Text {...line} y={line.y + size / 32 + 0.6} fill={edge} textAnchor="middle">
          {children}
        </Text>
      )}
      <Text {...line} fill={fill} textAnchor="middle">
        {children}
      </Text>
    </G>
  );
}
