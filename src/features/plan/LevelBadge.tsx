import { StyleSheet, View } from 'react-native';
import { Icon, IconCheckmark, IconStar } from '@/components';
import { effectElevationSmall, theme } from '@/theme/theme';

interface LevelBadgeProps {
  size: number;
  /** All its runs are done. */
  isDone: boolean;
  /** It is the runner's own level. */
  isCurrent: boolean;
}

/** The tick or star at the foot of a level's ring. */
export function LevelBadge({ size, isDone, isCurrent }: LevelBadgeProps) {
  const isRaised = isDone || isCurrent;
  return (
    <View
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: size / 2 },
        isRaised ? styles.raised : styles.flat,
      ]}
    >
      {isDone ? (
        <Icon icon={IconCheckmark} color="primary75" size={(size * 2) / 3} />
      ) : (
        <Icon icon={IconStar} color={isCurrent ? 'orange100' : 'grey0'} size={(size * 2) / 3} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  raised: { ...effectElevationSmall, backgroundColor: theme.colors.foreground },
  flat: { backgroundColor: theme.colors.grey25 },
});
