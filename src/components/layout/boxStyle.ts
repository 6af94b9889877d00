import type { ViewStyle } from 'react-native';
import {
  type AlignProps,
  commonMarginProps,
  commonPaddingProps,
  getAlign,
  getJustify,
  type JustifyProps,
  type MarginProps,
  type PaddingProps,
} from '@/theme/layoutStyles';
import { type ColorKey, theme } from '@/theme/theme';

/** The short props that place a box and its content. */
export interface BoxProps extends AlignProps, JustifyProps, MarginProps, PaddingProps {
  flex?: number;
  /** The background. */
  color?: ColorKey;
}

export const getBoxStyle = (props: BoxProps): ViewStyle => ({
  alignItems: getAlign(props),
  justifyContent: getJustify(props),
  ...(props.flex ? { flex: props.flex } : undefined),
  ...(props.color ? { backgroundColor: theme.colors[props.color] } : undefined),
  ...commonMarginProps(props),
  ...commonPaddingProps(props),
});
