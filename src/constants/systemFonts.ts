/**
 * The fonts that articles may use. The HTML library ignores any font that isn't named here, also in the app's own
 * styles.
 */
export const systemFonts = [
  'Roboto-Bold',
  'Roboto-Regular',
  'Inter-Bold',
  'Inter-SemiBold',
  'Inter-Regular',
  'Inter-Black',
  'Roboto-Black',
];
