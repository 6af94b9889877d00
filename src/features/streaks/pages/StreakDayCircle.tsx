import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Icon, IconCheckmark, IconSizes } from '@/components';
import { theme } from '@/theme/theme';
import { StreakCirclesLine } from './StreakCirclesLine';

/** From the middle of a run to the middle of the next one. */
export const RUN_WIDTH = 24;

interface StreakDayCircleProps {
  /** Counted from the first of the streak. */
  run: number;
  streak: number;
  /** The last run of the row has no line that leads on. */
  isLast: boolean;
  isStill: boolean;
}

/** A run of the row: done, just done, the next one or a later one. */
export function StreakDayCircle({ run, streak, isLast, isStill }: StreakDayCircleProps) {
  const moves = !isStill;
  return (
    <View style={styles.place}>
      {!isLast && <StreakCirclesLine isDone={run <= streak} isGrowing={moves && run === streak} />}
      {run === streak ? (
        <Animated.View style={[circles.latest, moves && circles.growing]}>
          <Animated.View style={moves && circles.appearing}>
            <Icon icon={IconCheckmark} color="grey0" size={IconSizes.X16} />
          </Animated.View>
        </Animated.View>
      ) : (
        <Animated.View
          style={[
            circles.small,
            run < streak && circles.done,
            run === streak + 1 && circles.next,
            run === streak + 1 && moves && circles.approaching,
          ]}
        />
      )}
    </View>
  );
}

const { primary75, grey25, foreground, nbackground } = theme.colors;

/** All of them move in the same half second, one after the other. */
const growth = { animationDuration: 500, animationDelay: 500, animationFillMode: 'both' } as const;

const circles = css.create({
  small: { width: 12, height: 12, borderRadius: 6, backgroundColor: grey25 },
  done: { backgroundColor: primary75 },
  latest: {
    width: RUN_WIDTH,
    height: RUN_WIDTH,
    borderRadius: RUN_WIDTH / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primary75,
  },
  growing: {
    ...growth,
    animationName: { from: { transform: [{ scale: 0.5 }] }, '30%': { transform: [{ scale: 1 }] } },
  },
  appearing: {
    ...growth,
    animationName: {
      from: { transform: [{ scale: 0 }] },
      '20%': { transform: [{ scale: 0 }] },
      '40%': { transform: [{ scale: 1.05 }] },
      '50%': { transform: [{ scale: 1 }] },
    },
  },
  next: { borderWidth: 2, borderColor: primary75, backgroundColor: foreground },
  approaching: {
    ...growth,
    animationName: {
      from: { borderColor: grey25, backgroundColor: nbackground },
      '60%': { borderColor: grey25, backgroundColor: nbackground },
      to: { borderColor: primary75, backgroundColor: foreground },
    },
  },
});

const styles = StyleSheet.create({
  place: { width: RUN_WIDTH, height: RUN_WIDTH, alignItems: 'center', justifyContent: 'center' },
});
