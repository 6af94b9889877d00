import { memo, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { CellList, LargeHeader, TaskListItem } from '@/components';
import { theme } from '@/theme/theme';

/** Each row reads its own run, as rows do in the app: the list knows only which runs there are. */
const completedRuns = new Set<number>();
const listeners = new Set<() => void>();

function toggle(run: number) {
  if (!completedRuns.delete(run)) completedRuns.add(run);
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const runs = Array.from({ length: 1000 }, (_, index) => index + 1);

/** `bench/redraw.measure.ts` counts here how much is drawn again when one of many rows changes. */
export function LongListPage() {
  return (
    <View style={{ flex: 1, backgroundColor: theme.colors.nbackground }}>
      <LargeHeader title="1,000 runs" />
      <CellList data={runs} renderItem={renderRun} keyExtractor={String} isPadded />
    </View>
  );
}

const renderRun = ({ item }: { item: number }) => <RunRow run={item} />;

const RunRow = memo(function RunRow({ run }: { run: number }) {
  const isCompleted = useSyncExternalStore(subscribe, () => completedRuns.has(run));
  return (
    <TaskListItem
      title={`Run ${run}`}
      subtitle="30 min"
      isCompleted={isCompleted}
      onPress={() => toggle(run)}
      testID={`run${run}`}
    />
  );
});
