import { memo, type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { Icon, IconChevronDown } from '@/components/icons';
import { CellFrame } from '@/components/layout/CellFrame';
import { ExpandingContainer } from '@/components/layout/ExpandingContainer';
import { useSwitch } from '@/components/motion/useSwitch';
import { Text } from '@/components/text/Text';
import { vibrate } from '@/platform/haptics';
import { theme } from '@/theme/theme';

export const CollapsibleCellTypes = {
  /** The label above the content. */
  DEFAULT: 'default',
  /** The label below the content. */
  ACCORDION: 'accordion',
} as const;
export type CollapsibleCellTypes = (typeof CollapsibleCellTypes)[keyof typeof CollapsibleCellTypes];

interface CollapsibleCellProps {
  label: string;
  /** The label while the cell is open, if it is another one. */
  expandedLabel?: string;
  paddedLabel?: boolean;
  /** Only counts when the cell first appears. */
  initialCollapsed?: boolean;
  /** If false, there is no label, and the content always shows. */
  enabled?: boolean;
  type?: CollapsibleCellTypes;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A card that opens and closes. */
export const CollapsibleCell = memo(function CollapsibleCell({
  label,
  expandedLabel,
  paddedLabel = true,
  initialCollapsed = false,
  enabled = true,
  type = CollapsibleCellTypes.DEFAULT,
  style,
  testID,
  children,
}: CollapsibleCellProps) {
  const [isOpen, setIsOpen] = useState(!initialCollapsed);
  if (!enabled) return <CellFrame style={style}>{children}</CellFrame>;

  const isAccordion = type === CollapsibleCellTypes.ACCORDION;
  const toggle = () => {
    setIsOpen(!isOpen);
    vibrate('selection');
  };
  const content = <ExpandingContainer expanded={isOpen}>{children}</ExpandingContainer>;
  return (
    <CellFrame style={style}>
      {isAccordion && content}
      <Pressable
        role="button"
        aria-expanded={isOpen}
        testID={testID}
        onPress={toggle}
        style={[isAccordion && isOpen && styles.line, paddedLabel && styles.padded]}
      >
        <View style={[styles.label, isAccordion && styles.accordionLabel]}>
          <Text type={isAccordion ? 'text_M_Em' : 'text_M'} style={styles.text}>
            {(isOpen && expandedLabel) || label}
          </Text>
          <Chevron isUp={isOpen} isStrong={isAccordion} />
        </View>
      </Pressable>
      {!isAccordion && content}
    </CellFrame>
  );
});

/** An arrow that points up while the cell is open. It shrinks a little while it turns. */
function Chevron({ isUp, isStrong }: { isUp: boolean; isStrong: boolean }) {
  const turn = useSwitch(isUp);
  const movement = useAnimatedStyle(() => ({
    transform: [
      { rotate: `${interpolate(turn.value, [0, 1], [360, 180])}deg` },
      { scale: interpolate(turn.value, [0, 0.5, 1], [1, 0.6, 1]) },
    ],
  }));
  return (
    <Animated.View style={[styles.chevron, movement]}>
      <Icon icon={IconChevronDown} color={isStrong ? 'grey100' : 'grey50'} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  line: { borderTopWidth: 1, borderTopColor: theme.colors.grey10 },
  padded: { marginHorizontal: 16 },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
  },
  accordionLabel: { paddingVertical: 20 },
  text: { flexShrink: 1, minWidth: 0 },
  /** There is empty room beside the arrow in its icon. This moves the arrow itself to the margin. */
  chevron: { marginRight: -5 },
});
