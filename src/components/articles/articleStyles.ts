import type { MixedStyleDeclaration, RenderersProps } from '@native-html/render';
import type { TextStyle } from 'react-native';
import type { theme as Theme, Typeface } from '@/theme/theme';
import { toLineHeight } from '@/theme/typefaces';

type AppTheme = typeof Theme;
type Styles = Record<string, MixedStyleDeclaration>;

export const createBaseStyle = ({ text }: AppTheme): MixedStyleDeclaration => ({ ...text.text_M });

export const createTagStyles = ({ colors, text }: AppTheme): Styles => ({
  p: { ...text.text_M, color: colors.grey75 },
  div: {
    backgroundColor: colors.grey5,
    borderRadius: 12,
    paddingHorizontal: 16,
    marginTop: 16,
    marginBottom: 24,
  },
  h2: { ...asBoldAsDrawn(text.title_S), color: colors.grey100, marginTop: 32, marginBottom: 8 },
  h3: { ...asBoldAsDrawn(text.text_L_Em), color: colors.grey100 },
  h4: { ...asBoldAsDrawn(text.text_M_Em), color: colors.grey100 },
  ul: { ...text.text_M, color: colors.grey75, paddingLeft: 0, marginBottom: 0 },
  ol: { ...text.text_M, color: colors.grey75 },
  li: { marginBottom: 8 },
  img: { width: '100%', height: 200, borderRadius: 8, marginBottom: 16 },
  strong: { ...asBoldAsDrawn(text.text_M_Em), color: colors.grey75 },
});

export const createLinkStyle = ({ colors, text }: AppTheme): TextStyle => ({
  ...text.text_M_Em,
  color: colors.primary75,
  textDecorationLine: 'underline',
  textDecorationColor: colors.primary75,
});

/**
 * HTML makes headings bold. These typefaces are bold already: a browser would thicken them once more, and Android would
 * take another font.
 */
const asBoldAsDrawn = (typeface: Typeface) => ({ ...typeface, fontWeight: 'normal' }) as const;

/** Styles by class, which are added to those of the tag. */
export const createClassStyles = ({ colors }: AppTheme): Styles => ({
  takeaway: { marginLeft: -5 },
  paragraphTakeaway: { marginTop: -12, fontSize: 15, lineHeight: toLineHeight(20), color: colors.grey75 },
  space: { marginBottom: 12 },
});

/**
 * The bullets and numbers of lists. Their place is given in points, so it has to be moved when the system's font size
 * makes the text beside them larger.
 */
export const createRenderersProps = (
  { colors, text }: AppTheme,
  fontScale: number,
): Partial<RenderersProps> => {
  const markerTextStyle = { ...text.text_M_Em, color: colors.grey75 };
  /** From the middle of a line in the usual font size to the middle of the first line in the current one. */
  const top = (markerTextStyle.lineHeight * (fontScale - 1)) / 2;
  return {
    ul: { markerTextStyle, markerBoxStyle: { paddingHorizontal: 8, top } },
    ol: {
      markerTextStyle,
      markerBoxStyle: { paddingRight: 8, marginLeft: -8, minWidth: 8 + 30 * fontScale },
    },
  };
};
