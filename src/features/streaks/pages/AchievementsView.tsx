import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { PaginatedContainer, type PaginatedContainerHandle } from '@/components';
import { AchievementTrophyType } from '@/constants/streaks';
import { useText } from '@/locales';
import { dispatchNavigationAction, navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useParams } from '@/navigation/useParams';
import { height } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { AchievementMedal } from './AchievementMedal';
import { PageFooter } from './PageFooter';
import { StreakView } from './StreakView';

/** The medals of the last run, a page for each. Its streak comes after them. */
export function AchievementsView() {
  const { achievements = [] } = useParams<typeof Routes.Achievements>();
  const medals = achievements
    .map(({ key }) => Object.values(AchievementTrophyType).find((medal) => medal === key))
    .filter((medal) => medal !== undefined);
  return medals.length > 0 ? <Medals medals={medals} /> : <StreakView />;
}

function Medals({ medals }: { medals: readonly AchievementTrophyType[] }) {
  const t = useText('streaks');
  const { action, leaveActions, isInPostWorkoutFlow } = useParams<typeof Routes.Achievements>();
  const pages = useRef<PaginatedContainerHandle>(null);
  const [medal = medals[0], setMedal] = useState<string>();
  useBackHandler(Routes.Achievements);

  const share = () => {
    navigate(Routes.StreakTrophyShare, { trophyType: medal });
    Analytics.maybeLogCustomEvent(AnalyticsEvents.MEDAL_BUTTON_SHARE, { trophy: medal });
  };
  const moveOn = () => {
    if (medal !== medals.at(-1)) {
      pages.current?.moveForwards();
      return;
    }
    // Replaces this screen, so that people don't see the medals again on their way out.
    dispatchNavigationAction(
      StackActions.replace(Routes.Streak, { action, leaveActions, isInPostWorkoutFlow }),
    );
  };

  return (
    <View style={styles.screen}>
      <PaginatedContainer ref={pages} onPageFocus={setMedal} pageStyle={styles.page}>
        {medals.map((type) => (
          <AchievementMedal key={type} pageKey={type} type={type} />
        ))}
      </PaginatedContainer>
      <PageFooter
        secondary={{ label: t('share'), onPress: share }}
        primary={{ label: t('common:continue'), onPress: moveOn }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  page: { minHeight: height - theme.footer - 80 },
});
