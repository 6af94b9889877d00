import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import {
  Button,
  ButtonTypes,
  CollapsibleCell,
  CollapsibleCellTypes,
  ScalableImageHeader,
  TDLSeparator,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { useSpokenTitle } from '@/components/headers/useSpokenTitle';
import { LocationModes, WorkoutSavingTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { usePrevValue } from '@/hooks/usePrevValue';
import { useText } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { getLocalizedTag } from '@/utils/dateTexts';
import { getRunNameFromTimestamp } from '@/utils/run/runNames';
import { SplitsDashboard } from '../SplitsDashboard';
import { HealthStorePrompt } from './HealthStorePrompt';
import { RunSummaryMap } from './RunSummaryMap';
import { RunSummaryMetrics } from './RunSummaryMetrics';

/** What was run: the way, the figures and the splits. */
export const FinishedRun = memo(function FinishedRun({ scrollValue }: { scrollValue: SharedValue<number> }) {
  const t = useText('postRun');
  const units = useSelector(selectors.user.getUnitSystem);
  const isElevationReady = useSelector(selectors.run.isElevationReady);
  const current = useSelector(selectors.run.getCurrentRunResult);
  // The run is gone before its screen has slid away.
  const result = usePrevValue(() => current, [current]);
  const { pathId, attributes, timestamp, totalTime, formated, raw } = result ?? {};
  const title = attributes?.name || getRunNameFromTimestamp(timestamp);
  useSpokenTitle(title);
  const isIndoors = attributes?.mode === LocationModes.TREADMILL;
  const map = useMemo(
    () => <RunSummaryMap pathId={pathId} treadmillMode={isIndoors} isLoading={!pathId} />,
    [pathId, isIndoors],
  );

  return (
    <>
      <ScalableImageHeader withGradient={false} CustomImageComponent={map} scrollValue={scrollValue} />
      <HealthStorePrompt />
      <View style={styles.figures}>
        <TextPreset
          type={TextPresetTypes.SECTION_PRIMARY}
          isScreenTitle
          title={title}
          body={getLocalizedTag(timestamp, units)}
        />
        <RunSummaryMetrics totalTime={totalTime} formated={formated} isLoadingElevation={!isElevationReady} />
        {isIndoors && (
          <Button
            label={t('addData')}
            type={ButtonTypes.SECONDARY}
            onPress={openTreadmillForm}
            testID="button_addData"
          />
        )}
      </View>
      {raw?.splits?.length ? (
        <>
          <TDLSeparator />
          <CollapsibleCell
            type={CollapsibleCellTypes.ACCORDION}
            initialCollapsed
            label={t('freeRun:viewSplits')}
            expandedLabel={t('hideSplits')}
            testID="button_toggleSplits"
          >
            <View style={styles.splits}>
              <SplitsDashboard splits={raw.splits} />
            </View>
          </CollapsibleCell>
        </>
      ) : null}
      <TDLSeparator />
    </>
  );
});

const openTreadmillForm = createLink(Routes.TreadmillDataInput, { savingType: WorkoutSavingTypes.WORKOUT });

const styles = StyleSheet.create({
  figures: { gap: 24, padding: 16 },
  splits: { padding: 16 },
});
