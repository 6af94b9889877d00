import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { CellWrapper, ImageListItem, MenuListItem, SectionHeader } from '@/components';
import { FreeRunPlaceholder, Picture } from '@/components/images';
import { lokalisedDateFormats } from '@/constants/user';
import { selectors } from '@/core/selectors';
import { getWorkoutTitle } from '@/features/history/getWorkoutTitle';
import { useText } from '@/locales';
import { createLink, navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { HistoryWorkoutItem } from '@/records/history';
import { formatWithLocale } from '@/utils/dateTexts';
import { getWorkoutPhoto } from '@/utils/plan/getWorkoutPhoto';

/** The latest three workouts. "Show more" leads to all of them. */
export function RecentWorkouts() {
  const t = useText('account');
  const workouts = useSelector(selectors.history.getLastThreeHistoryWorkouts);
  const { dateAndTime } = lokalisedDateFormats[useSelector(selectors.user.getLocale)];
  if (workouts.length === 0) return null;

  const renderWorkout = (workout: HistoryWorkoutItem) => {
    const photo = workout.key && getWorkoutPhoto(workout.key);
    return (
      <ImageListItem
        source={photo}
        customImage={!photo && <Picture image={FreeRunPlaceholder} style={styles.picture} />}
        title={getWorkoutTitle(workout)}
        subtitle={formatWithLocale(workout.completion_date, dateAndTime)}
        onPress={() => navigate(Routes.MeNavigator, { screen: Routes.HistoryWorkout, params: { workout } })}
        testID="button_GoToWorkouts"
      />
    );
  };
  return (
    <>
      <SectionHeader title={t('recentWorkouts')} />
      <CellWrapper
        data={workouts}
        renderCell={renderWorkout}
        keyExtractor={({ id }) => String(id)}
        childrenWithDividor
      >
        <MenuListItem title={t('showMore')} onPress={openHistory} testID="button_goToHistory" />
      </CellWrapper>
    </>
  );
}

const openHistory = createLink(Routes.MeNavigator, { screen: Routes.WorkoutHistory });

const styles = StyleSheet.create({ picture: { width: 48, borderRadius: 4 } });
