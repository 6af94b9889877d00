import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { ActivityTypes, RunTypes, WorkoutDevices, WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { reducers } from '@/core/rootState';
import { PlanTrainingView } from '@/features/workout/player/PlanTrainingView';
import { Routes } from '@/navigation/routes';
import type { WorkoutExercise } from '@/records/plan';

const Stack = createNativeStackNavigator();

/** The player without its workflows: the clock runs, and the workout stays at its first exercise. */
export function WorkoutPlayerPage() {
  const [store] = useState(startWorkout);
  return (
    <View style={{ flex: 1 }}>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={Routes.PlanTraining} component={PlanTrainingView} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </View>
  );
}

function startWorkout() {
  const store = dispatchService.register(configureStore({ reducer: combineReducers(reducers) }));
  const { setCurrentExerciseEndTime, setCurrentWorkout, setStarted } = actions.workouts;
  store.dispatch(
    setCurrentWorkout({
      workout: [{ type: 'workout', stageName: 'workout', index: 0, data: intervals }],
      attributes: { name: 'Intervals', device: WorkoutDevices.APP, mode: 'outdoor' },
      status: WorkoutStatus.PENDING,
      activityType: ActivityTypes.PLAN_RUN,
      runType: RunTypes.RUN,
      length: intervals.length,
      isCompleted: false,
    }),
  );
  store.dispatch(setCurrentExerciseEndTime(600));
  store.dispatch(setStarted(true));
  return store;
}

const exercise = (id: number, title: string, measures: Partial<WorkoutExercise>): WorkoutExercise => ({
  id,
  title,
  key: 'running_intervals',
  type: 'exercise',
  ...measures,
});

const intervals = Array.from({ length: 10 }, (_, round) => [
  exercise(3 * round, 'Fast run', { duration: 600, measure: 'duration', needsLocation: true }),
  exercise(3 * round + 1, 'Sprint', { distance: 400, measure: 'distance', needsLocation: true }),
  exercise(3 * round + 2, 'Squats', { reps: 12, measure: 'reps' }),
]).flat();
