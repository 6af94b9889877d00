import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Column, Icon, IconStreak, RoundedIndicator, Row, TDLSeparator, Text } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';

/** The goal, in runs, of somebody who hasn't chosen one yet. */
const firstGoal = 4;

/** The strip above the tabs: how long the streak is, and how far its goal. */
export const StreakWidget = memo(function StreakWidget() {
  const t = useText('streaks');
  const isFirstRunCompleted = useSelector(selectors.user.isFirstRunCompleted);
  const streak = useSelector(selectors.streaks.getCurrentStreak) ?? (isFirstRunCompleted ? undefined : 0);
  const goal = useSelector(selectors.streaks.getStreakGoal) || firstGoal;
  // Nothing is shown until the server has answered: a 0 would tell people that their streak is lost.
  if (streak === undefined) return null;
  const left = goal - streak;
  return (
    <>
      <TDLSeparator />
      <Row alignCenter style={styles.strip}>
        <Icon icon={IconStreak} />
        <Column flex={1}>
          <Text type="text_M_Em">{t('nRunStreak', { count: streak })}</Text>
          {left > 0 && (
            <Text type="label_M" colorKey="grey50">
              {t(left === 1 ? 'oneRunStreakLeft' : 'nRunStreakLeft', { count: left, streak: goal })}
            </Text>
          )}
        </Column>
        <RoundedIndicator percentage={streak / goal}>
          <Text type="text_M_Em">
            {streak}
            <Text type="label_M" colorKey="grey50">
              /{goal}
            </Text>
          </Text>
        </RoundedIndicator>
      </Row>
      <TDLSeparator />
    </>
  );
});

const styles = StyleSheet.create({ strip: { gap: 16, paddingVertical: 12, paddingHorizontal: 16 } });
