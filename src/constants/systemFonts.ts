/** The font families that the text of an article may name. */
export const systemFonts = [
  'Roboto-Bold',
  'Roboto-Regular',
  'Inter-Bold',
  'Inter-SemiBold',
  'Inter-Regular',
  'Inter-Black',
  'Roboto-Black',
];
