import { Platform } from 'react-native';

export interface Typeface {
  fontSize: number;
  lineHeight: number;
  fontFamily: string;
  letterSpacing?: number;
}

/** A browser gets the fonts of iOS, because the letter spacings below were chosen for them. */
const families =
  Platform.OS === 'android'
    ? { regular: 'Roboto-Regular', emphasised: 'Roboto-Bold', bold: 'Roboto-Bold', black: 'Roboto-Black' }
    : { regular: 'Inter-Regular', emphasised: 'Inter-SemiBold', bold: 'Inter-Bold', black: 'Inter-Black' };

/**
 * The height of a line in a text that may have several. React Native makes some frames up to a thousandth of a point
 * lower than their lines, and an iPhone then leaves out the whole last line. So its lines are a little lower, too.
 * Can go with React Native 0.88.2.
 */
export const toLineHeight = (points: number) => (Platform.OS === 'ios' ? points - 0.002 : points);

const face = (
  fontSize: number,
  lineHeight: number,
  weight: keyof typeof families,
  letterSpacing?: number,
): Typeface => ({
  fontSize,
  lineHeight: toLineHeight(lineHeight),
  // Until its fonts have come, a browser would show texts in Times.
  fontFamily: Platform.OS === 'web' ? `${families[weight]}, system-ui` : families[weight],
  ...(letterSpacing !== undefined && { letterSpacing }),
});

export const typefaces = {
  display: face(40, 48, 'black', -0.39),
  title_L: face(34, 40, 'bold', -0.39),
  title_M: face(28, 32, 'bold', -0.39),
  title_S: face(24, 28, 'emphasised', -0.39),
  text_L: face(20, 24, 'regular', -0.39),
  text_L_Em: face(20, 24, 'emphasised', -0.19),
  text_M: face(17, 24, 'regular', -0.39),
  text_M_Em: face(17, 24, 'emphasised', -0.19),
  text_S: face(15, 18, 'regular'),
  text_S_Em: face(15, 18, 'emphasised'),
  label_M: face(13, 16, 'regular'),
  label_M_Em: face(13, 16, 'emphasised'),
  label_S: face(11, 13, 'regular'),
  label_S_Em: face(11, 13, 'emphasised'),
};

/** Components take typefaces by key. */
export type TypefaceKey = keyof typeof typefaces;
