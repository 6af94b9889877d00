import { G, Text } from 'react-native-svg';
import { theme } from '@/theme/theme';

interface WordProps {
  children: string;
  x: number;
  /** Where the middle of the letters is. */
  y: number;
  size: number;
  /** A colour, or a gradient of the drawing. */
  fill: string;
  /** The colour of the light or the shadow at the lower edge of the letters. It makes them look carved. */
  edge?: string;
  letterSpacing?: number;
  /** The width that there is for the word. A longer word gets smaller letters. */
  room?: number;
}

const { fontFamily } = theme.text.display;
/** From the middle of a capital letter down to its line, as a share of the font size. Both typefaces have the same. */
const halfCapital = 0.36;

/** The greatest width that a word can have, as a multiple of the font size. */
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
