import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PaginatedContainer, type PaginatedContainerHandle, WorkoutCoundown } from '@/components';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { theme } from '@/theme/theme';
import { FreeRunRunning } from './FreeRunRunning';
import { FreeRunSplits } from './FreeRunSplits';

/** A free run, from its count-in to Stop. */
export function FreeRunView() {
  const dispatch = useDispatch();
  const pages = useRef<PaginatedContainerHandle>(null);
  const moveTo = (page: string) => pages.current?.focusOnKey(page);
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const isStarted = useSelector(selectors.freeRun.isStarted);
  // The back button never leaves a run, because a wet thumb may touch it by accident. The run is only paused.
  useBackHandler(Routes.FreeRun, () => {
    if (!isStarted) return;
    dispatch(actions.freeRun.setPaused(true));
    // The page of the splits doesn't show that the run is paused. Its runner would go on, and nothing would be
    // measured.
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
