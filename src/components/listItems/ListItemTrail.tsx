import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon, IconChevronRight } from '@/components/icons';
import { Row } from '@/components/layout/Row';
import { Spacer } from '@/components/layout/Spacer';
import { Text } from '@/components/text/Text';
import type { ColorKey } from '@/theme/theme';

export interface ListItemTrailProps {
  /** Takes the place of everything else. */
  customTrail?: ReactNode;
  trail?: string;
  /** Never called here. If it is given, the row leads somewhere, and gets a chevron. */
  onPress?: () => void;
  withChevron?: boolean;
  chevronColor?: ColorKey;
}

/** The end of a row. */
export const ListItemTrail = memo(function ListItemTrail({
  customTrail,
  trail,
  onPress,
  withChevron = true,
  chevronColor = 'grey50',
}: ListItemTrailProps) {
  if (customTrail) return <Row alignCenter>{customTrail}</Row>;
  return (
    <Row alignCenter style={styles.trail}>
      {trail && (
        <>
          <Spacer w={16} />
          <Text colorKey="grey50" style={styles.text}>
            {trail}
          </Text>
        </>
      )}
      {onPress && withChevron && (
        <>
          <Spacer w={8} />
          <Icon icon={IconChevronRight} color={chevronColor} edge="right" />
        </>
      )}
    </Row>
  );
});

const styles = StyleSheet.create({
  /** Leaves room for the title beside a long text, such as a name. */
  trail: { maxWidth: '70%' },
  text: { flexShrink: 1, minWidth: 0, textAlign: 'right' },
});
