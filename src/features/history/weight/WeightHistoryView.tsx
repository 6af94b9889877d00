import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Button, CellList, MissingCard, RegularHeader, SlidingSelector, TDLFooter, Text } from '@/components';
import { WeightGraphTypes, WeightLogSources } from '@/constants/weight';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useToday } from '@/hooks/useToday';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { WeightEntry } from '@/records/user';
import { WeightListCard } from './WeightListCard';
import { filterEntriesByType, getWeightDay } from './weightPeriods';

const periods = [WeightGraphTypes.WEEK, WeightGraphTypes.MONTH, WeightGraphTypes.ALL] as const;
const labels = ['thisWeek', 'thisMonth', 'all'];

/** The log of the person's weights. Each of them can be corrected. */
export function WeightHistoryView() {
  const t = useText('weight');
  const dispatch = useDispatch();
  const scrollValue = useSharedValue(0);
  const today = useToday();
  const isBusy = useSelector(selectors.ui.getOnSync.weight).loading;
  const isProfileDue = useSelector(selectors.ui.getOnSync.userRefresh).loading;
  const log = useSelector(selectors.user.getWeightEntries);
  const isOnItsWay = log.length === 0 && (isBusy || isProfileDue);
  const weekStart = useSelector(selectors.user.getWeekStart);
  const [selected, setSelected] = useState(0);
  const period = periods[selected] ?? WeightGraphTypes.ALL;

  const selectPeriod = (index: number) => {
    // The event names the period that was selected until now, not the new one.
    Analytics.maybeLogCustomEvent(AnalyticsEvents.WEIGHT_HISTORY_TOGGLE, { period });
    setSelected(index);
  };
  const correct = useLatestCallback((entry: WeightEntry) => {
    Analytics.maybeLogCustomEvent(AnalyticsEvents.WEIGHT_HISTORY_UPDATE, { period });
    openLog({ entry, day: getWeightDay(entry) });
  });
  const renderEntry = useCallback(
    ({ item }: { item: WeightEntry }) => <WeightListCard entry={item} refDate={today} onPress={correct} />,
    [today, correct],
  );

  return (
    <View style={styles.screen}>
      <RegularHeader title={t('weightHistory')} isLoading={isBusy || isOnItsWay} scrollValue={scrollValue} />
      <CellList
        isPadded
        data={filterEntriesByType(log, period, weekStart)}
        renderItem={renderEntry}
        keyExtractor={({ date }) => `Weight_Entry_${date}`}
        ListHeaderComponent={
          <SlidingSelector
            options={labels}
            selected={selected}
            onSelect={selectPeriod}
            translationPrefix="weight:"
            style={styles.selector}
          />
        }
        ListEmptyComponent={
          log.length > 0 ? (
            <Text colorKey="grey75" center style={styles.empty}>
              {t('nothingLogged')}
            </Text>
          ) : (
            <MissingCard
              text="unexpected_get_weight"
              isLoading={isOnItsWay}
              onRetry={() => dispatch(actions.user.fetchWeightEntries())}
            />
          )
        }
        scrollValue={scrollValue}
      />
      <TDLFooter>
        <Button
          label={`+ ${t('logWeight')}`}
          isLoading={isBusy}
          onPress={() => openLog()}
          testID="button_logWeight"
        />
      </TDLFooter>
    </View>
  );
}

const openLog = (edited: { entry?: WeightEntry; day?: string } = {}) =>
  navigate(Routes.MeNavigator, {
    screen: Routes.WeightLog,
    params: { ...edited, source: WeightLogSources.HISTORY },
  });

const styles = StyleSheet.create({
  screen: { flex: 1 },
  selector: { marginBottom: 16 },
  empty: { padding: 16 },
});
