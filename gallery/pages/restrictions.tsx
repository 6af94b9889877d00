import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { actions } from '@/core/actions';
import { reducers } from '@/core/rootState';
import { WorkoutRestrictionsBanner } from '@/features/workout/WorkoutRestrictionsBanner';
import { Showcase, Specimen } from '../Showcase';

const { setIsBatteryOptimised, setIsLowPowerMode } = actions.workouts;

const phones = {
  'Low battery mode': [setIsLowPowerMode(true)],
  'Battery optimisation': [setIsBatteryOptimised(true)],
  'Both, after a visit to the settings': [
    setIsLowPowerMode(true),
    setIsBatteryOptimised(true),
    actions.ui.setIntroduced(IntroducedKeys.BATTERY_OPTIMIZATION, true),
  ],
};

/** What keeps a phone from measuring a workout. */
export const RestrictionsPage = () => (
  <Showcase title="Restrictions">
    {Object.entries(phones).map(([label, states]) => (
      <Specimen key={label} label={label}>
        <Phone states={states} />
      </Specimen>
    ))}
  </Showcase>
);

function Phone({ states }: { states: (typeof phones)[keyof typeof phones] }) {
  const [store] = useState(() => {
    const created = configureStore({ reducer: combineReducers(reducers) });
    for (const state of states) created.dispatch(state);
    return created;
  });
  return (
    <Provider store={store}>
      <WorkoutRestrictionsBanner />
    </Provider>
  );
}
