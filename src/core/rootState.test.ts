import { configureStore } from '@reduxjs/toolkit';
import { expect, it } from 'vitest';
import { actions } from './actions';
import { persistConfigs, reducers } from './rootState';
import { selectors } from './selectors';

it('knows every slice by one name: in the state, the actions, the selectors and the storage', () => {
  const state = configureStore({ reducer: reducers }).getState();
  const keys = Object.keys(state);
  expect(Object.keys(actions)).toEqual(keys);
  expect(Object.keys(selectors)).toEqual(keys);
  for (const [key, creators] of Object.entries(actions)) {
    for (const creator of Object.values(creators)) {
      if ('type' in creator) expect(creator.type).toMatch(new RegExp(`^${key}/`));
    }
  }
  const fresh = ['navigation'];
  expect(persistConfigs.map(({ key }) => key)).toEqual(keys.filter((key) => !fresh.includes(key)));
});
