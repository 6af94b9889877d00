import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PaginatedContainer, type PaginatedContainerHandle, WorkoutCoundown } from '@/components';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { theme } from '@/theme/theme';
import { FreeRunRunning } from './FreeRunRunning';
import { FreeRunSplits } from './FreeRunSplits';

/** A free run, from its count-in to Stop. */
export function FreeRunView() {
  const pages = useRef<PaginatedContainerHandle>(null);
  const moveTo = (page: string) => pages.current?.focusOnKey(page);
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const isStarted = useSelector(selectors.freeRun.isStarted);
  // A wet thumb finds the back button, too: it never leaves a run.
  useBackHandler(Routes.FreeRun, () => {
    if (!isStarted) return;
    dispatch(actions.freeRun.setPaused(true));
    // The splits don't tell of a pause, and whoever comes from them would run on unmeasured.
    moveTo('running');
  });
  return (
    <View style={styles.screen}>
      <WorkoutCoundown>
        <PaginatedContainer ref={pages}>
          <FreeRunRunning pageKey="running" moveTo={moveTo} />
          {!useTreadmill && <FreeRunSplits pageKey="splits" moveTo={moveTo} />}
        </PaginatedContainer>
      </WorkoutCoundown>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.background } });
