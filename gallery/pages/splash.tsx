import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { SplashScreen } from '@/app/SplashScreen';
import { Button } from '@/components';
import { actions } from '@/core/actions';
import { reducers } from '@/core/rootState';
import { Showcase } from '../Showcase';

const createStore = () =>
  configureStore({
    reducer: combineReducers(reducers),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });

/** Shows the splash screen as at a start of the app, and then this page. */
export function SplashPage() {
  const [store] = useState(createStore);
  const [start, setStart] = useState(0);
  const startAgain = () => {
    store.dispatch(actions.app.setLaunched(false));
    setStart(start + 1);
  };
  return (
    <Provider store={store}>
      <Showcase title="Start">
        <Button label="Again" onPress={startAgain} />
      </Showcase>
      <SplashScreen key={start} />
    </Provider>
  );
}
