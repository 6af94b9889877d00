import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { CellFrame, PressableVibration, RemoteImage, Row, TDLSeparator, Text } from '@/components';
import { HistoryRunThumbnail, Picture } from '@/components/images';
import { joinLabels } from '@/components/listItems/joinLabels';
import { RemoteImageTypes } from '@/constants/remoteImages';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { HistoryWorkoutItem } from '@/records/history';
import { getLocalizedTagWithOffset } from '@/utils/dateTexts';
import { getTimeFromSeconds } from '@/utils/durations';
import { getWorkoutPhoto } from '@/utils/plan/getWorkoutPhoto';
import { metersDistanceFromBig } from '@/utils/run/distances';
import { getWorkoutTitle } from './getWorkoutTitle';
import { formatHistoryPace } from './historyFigures';

/** The main facts of a past workout. A press opens its details. */
export const HistoryWorkoutCard = memo(function HistoryWorkoutCard({
  workout,
}: {
  workout: HistoryWorkoutItem;
}) {
  const t = useText('postRun');
  const units = useSelector(selectors.user.getUnitSystem);
  const { key, completion_date, notes, time_spent, distance, pace } = workout;
  const title = getWorkoutTitle(workout);
  const localDate = getLocalizedTagWithOffset(completion_date, units);
  const figures = [
    { name: t('time'), value: getTimeFromSeconds(time_spent ?? 0, true) },
    distance ? { name: t('distance'), value: metersDistanceFromBig(distance, units) } : undefined,
    distance && pace ? { name: t('pace'), value: formatHistoryPace(pace, units) } : undefined,
  ].filter((figure) => figure !== undefined);

  const open = () => {
    navigate(Routes.MeNavigator, { screen: Routes.HistoryWorkout, params: { workout, localDate } });
    Analytics.maybeLogCustomEvent(AnalyticsEvents.HISTORY_WORKOUT_OPEN);
  };

  return (
    <CellFrame style={styles.card}>
      <PressableVibration
        aria-label={joinLabels(
          title,
          localDate,
          notes,
          ...figures.map(({ name, value }) => `${name} ${value}`),
        )}
        onPress={open}
        testID="button_goToWorkoutCard"
        style={styles.content}
      >
        <Row alignCenter style={styles.head}>
          <View style={styles.picture}>
            <Picture image={HistoryRunThumbnail} />
            <RemoteImage
              source={key && getWorkoutPhoto(key)}
              type={RemoteImageTypes.NONE}
              style={StyleSheet.absoluteFill}
            />
          </View>
          <View style={styles.titles}>
            <Text type="text_M_Em">{title}</Text>
            <Text type="label_M" colorKey="grey75">
              {localDate}
            </Text>
          </View>
        </Row>
        {notes && (
          <Text type="text_S" numberOfLines={2}>
            {notes}
          </Text>
        )}
        <TDLSeparator />
        <Row>
          {figures.map(({ name, value }) => (
            <View key={name} style={styles.figure}>
              <Text type="text_M_Em">{value}</Text>
              <Text type="label_M" colorKey="grey75">
                {name}
              </Text>
            </View>
          ))}
        </Row>
      </PressableVibration>
    </CellFrame>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 16 },
  content: { gap: 12, padding: 16 },
  head: { gap: 16 },
  picture: { width: 48, height: 48, borderRadius: 4, overflow: 'hidden' },
  titles: { flex: 1, gap: 4 },
  figure: { width: '33.3%', gap: 4 },
});
