import type { FlexStyle, TextStyle, ViewStyle } from 'react-native';
import { toNum } from '@/utils/numbers';
import type { Elevation } from './elevations';
import type { Typeface } from './typefaces';

export interface MarginProps {
  m?: number;
  mh?: number;
  mv?: number;
  mt?: number;
  mb?: number;
  ml?: number;
  mr?: number;
  width?: number;
  height?: number;
}

export interface PaddingProps {
  p?: number;
  ph?: number;
  pv?: number;
  pt?: number;
  pb?: number;
  pl?: number;
  pr?: number;
}

/** The first flag that is set wins, in this order. */
export interface JustifyProps {
  justifyCenter?: boolean;
  justifySpaceBetween?: boolean;
  justifySpaceAround?: boolean;
  justifyFlexEnd?: boolean;
}

/** The first flag that is set wins, in this order. */
export interface AlignProps {
  alignCenter?: boolean;
  alignFlexStart?: boolean;
  alignFlexEnd?: boolean;
  alignBaseline?: boolean;
}

export const commonMarginProps = (props: MarginProps): ViewStyle =>
  withoutEmpty({
    margin: props.m,
    marginHorizontal: props.mh,
    marginVertical: props.mv,
    marginTop: props.mt,
    marginBottom: props.mb,
    marginLeft: props.ml,
    marginRight: props.mr,
    width: props.width,
    height: props.height,
  });

export const commonPaddingProps = (props: PaddingProps): ViewStyle =>
  withoutEmpty({
    padding: props.p,
    paddingHorizontal: props.ph,
    paddingVertical: props.pv,
    paddingTop: props.pt,
    paddingBottom: props.pb,
    paddingLeft: props.pl,
    paddingRight: props.pr,
  });

export function getJustify(flags: JustifyProps): FlexStyle['justifyContent'] {
  if (flags.justifyCenter) return 'center';
  if (flags.justifySpaceBetween) return 'space-between';
  if (flags.justifySpaceAround) return 'space-around';
  return flags.justifyFlexEnd ? 'flex-end' : 'flex-start';
}

export function getAlign(flags: AlignProps): FlexStyle['alignItems'] {
  if (flags.alignCenter) return 'center';
  if (flags.alignFlexStart) return 'flex-start';
  if (flags.alignFlexEnd) return 'flex-end';
  return flags.alignBaseline ? 'baseline' : 'stretch';
}

export const getTextAlign = ({ center }: { center?: boolean }): TextStyle | undefined =>
  center ? { textAlign: 'center' } : undefined;

/** The style of a typeface or a shadow. */
export const cssify = (record?: Typeface | Elevation): TextStyle =>
  record ? withoutEmpty({ ...record }) : {};

/** The padding above and below the content, added up. Percentages count as 0. */
export const calculateTotalVerticalPadding = (style?: ViewStyle | null): number => {
  const either = style?.paddingVertical ?? style?.padding;
  return toNum(style?.paddingTop ?? either) + toNum(style?.paddingBottom ?? either);
};

/** Leaves out what is 0 or missing, so that it doesn't replace what another style of the same view sets. */
const withoutEmpty = <Style extends object>(style: Style): Partial<Style> =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value)) as Partial<Style>;
