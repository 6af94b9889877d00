import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { IconStreak, type PaginatedPageProps, TextPreset, TextPresetTypes } from '@/components';
import { useAttention } from '@/hooks/useAttention';
import { useText } from '@/locales';
import { width } from '@/theme/screen';
import { PlainPage } from './PlainPage';
import { RoundIcon } from './RoundIcon';
import { RUN_WIDTH, StreakDayCircle } from './StreakDayCircle';

interface CurrentStreakProps extends PaginatedPageProps {
  /** In runs. */
  streak: number;
  /** The row of runs ends here at the latest. */
  goal: number;
}

/** The streak as it grows by the run that has just been saved. */
export function CurrentStreak({ streak, goal, focused = false }: CurrentStreakProps) {
  const t = useText('streaks');
  const isStill = useReducedMotion();
  return (
    <PlainPage>
      <Animated.View style={!isStill && motion.pulse}>
        <RoundIcon icon={IconStreak} />
      </Animated.View>
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        isScreenTitle
        titleRef={useAttention(focused)}
        title={t('nRunStreakExclamationPoint', { count: streak })}
        body={t('followingPlanInGrows')}
      />
      <RowOfRuns streak={streak} goal={goal} isStill={isStill} />
    </PlainPage>
  );
}

/**
 * The last runs and the next ones. At first, the run before this one is in the middle of the screen, and then the row
 * slides on to the next one.
 */
function RowOfRuns({ streak, goal, isStill }: { streak: number; goal: number; isStill: boolean }) {
  const first = Math.max(streak - 7, 1);
  const last = Math.max(Math.min(goal, streak + 6), streak);
  const lookAt = (run: number) => ({
    transform: [{ translateX: (width - RUN_WIDTH) / 2 - Math.max(run - first, 0) * RUN_WIDTH }],
  });
  const [step] = useState({ from: lookAt(streak - 1), to: lookAt(streak + 1) });
  const runs = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  return (
    <View aria-hidden style={styles.row}>
      <Animated.View style={[motion.row, step.to, !isStill && { ...motion.step, animationName: step }]}>
        {runs.map((run) => (
          <StreakDayCircle key={run} run={run} streak={streak} isLast={run === last} isStill={isStill} />
        ))}
      </Animated.View>
    </View>
  );
}

const motion = css.create({
  pulse: {
    animationName: { '40%': { transform: [{ scale: 1.2 }] }, '80%': { transform: [{ scale: 1 }] } },
    animationDuration: 500,
    animationDelay: 500,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  step: { animationDuration: 400, animationDelay: 1000, animationFillMode: 'both' },
});

const styles = StyleSheet.create({
  row: { width, height: RUN_WIDTH, overflow: 'hidden' },
});
