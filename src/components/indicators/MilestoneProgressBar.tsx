import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, IconCheckmark, IconSizes } from '@/components/icons';
import { Text } from '@/components/text/Text';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';

export interface ProgressMilestone {
  value: number;
  label: string;
}

interface MilestoneProgressBarProps {
  value: number;
  /** The value as it is shown above the bar. */
  label: string;
  /** At least two, in ascending order. */
  milestones: readonly ProgressMilestone[];
}

/** A progress bar with milestones. The space between them is always the same, whatever their values. */
export const MilestoneProgressBar = memo(function MilestoneProgressBar({
  value,
  label,
  milestones,
}: MilestoneProgressBarProps) {
  const [barWidth, setBarWidth] = useState(width - 16);
  const [labelWidth, setLabelWidth] = useState(30);
  const progress = calculateProgress(value, milestones);
  const labelLeft = Math.max(Math.min(barWidth * progress - labelWidth / 2 + 3, barWidth - labelWidth), 0);

  return (
    <View style={styles.box}>
      <Text
        type="label_S_Em"
        colorKey="primary75"
        numberOfLines={1}
        onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)}
        style={[styles.value, { left: labelLeft }]}
      >
        {label}
      </Text>
      <View style={styles.track} onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}>
        <View style={[styles.fill, { width: `${Math.max(progress, 0) * 100}%` }]} />
      </View>
      <View style={styles.milestones}>
        {milestones.map((milestone, index) => (
          <Milestone
            key={milestone.value}
            label={milestone.label}
            isReached={milestone.value <= value}
            place={index === 0 ? 'first' : index === milestones.length - 1 ? 'last' : 'between'}
          />
        ))}
      </View>
    </View>
  );
});

function calculateProgress(value: number, milestones: readonly ProgressMilestone[]) {
  const first = milestones[0]?.value ?? 0;
  const last = milestones.at(-1)?.value ?? 0;
  return last <= value ? 1 : (value - first) / (last - first);
}

interface MilestoneProps {
  label: string;
  isReached: boolean;
  place: 'first' | 'between' | 'last';
}

function Milestone({ label, isReached, place }: MilestoneProps) {
  const isTicked = isReached && place !== 'first';
  return (
    <View style={isTicked ? styles.tickedDot : [styles.dot, isReached && styles.reached]}>
      {isTicked && <Icon icon={IconCheckmark} color="grey0" size={IconSizes.X10} />}
      <View style={[styles.label, styles[place], !isTicked && styles.underSmallDot]}>
        <Text type="label_S" colorKey="grey75" numberOfLines={1}>
          {label}
        </Text>
      </View>
    </View>
  );
}

const { grey10, primary75 } = theme.colors;
const milestoneLabelWidth = 50;

const styles = StyleSheet.create({
  box: { height: 48 },
  value: { position: 'absolute', top: 0 },
  track: {
    position: 'absolute',
    top: 23,
    left: 0,
    right: 0,
    height: 2,
    borderRadius: 4,
    backgroundColor: grey10,
  },
  fill: { height: 2, borderRadius: 4, backgroundColor: primary75 },
  milestones: {
    position: 'absolute',
    top: 18,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  dot: { width: 8, height: 8, marginTop: 2, borderRadius: 4, backgroundColor: grey10 },
  reached: { backgroundColor: primary75 },
  tickedDot: {
    width: 12,
    height: 12,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primary75,
  },
  label: { position: 'absolute', top: 16, width: milestoneLabelWidth },
  underSmallDot: { top: 14 },
  first: { left: 0, alignItems: 'flex-start' },
  between: { left: '50%', marginLeft: -milestoneLabelWidth / 2, alignItems: 'center' },
  last: { right: 0, alignItems: 'flex-end' },
});
