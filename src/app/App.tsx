import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { queryClient } from '@/api/queryClient';
import { reportPageViewsTo } from '@/components/scroll/pageViews';
import { dispatchService } from '@/core/dispatchService';
import { loadFonts } from '@/theme/fonts';
import { Gate } from './Gate';
import { pauseRun } from './lifecycle/pauseRun';
import { RootNavigator } from './navigators/RootNavigator';
import { RootBoundary } from './RootBoundary';
import { configStore } from './store';

const { store, whenRestored, troubles } = configStore();
dispatchService.register(store);
const whenReady = Promise.all([whenRestored, loadFonts()]);
GrowthbookClient.init();
Analytics.init();
reportPageViewsTo((page) => Analytics.maybeLogCustomEvent(`${AnalyticsEvents.VIEW}_${page}`));

export function App() {
  useEffect(() => {
    GrowthbookClient.loadFeatures(true);
  }, []);
  // If an Android app loses its window, the services that measure a run end, so the run is paused. An iPhone goes on
  // measuring.
  useEffect(() => (Platform.OS === 'android' ? pauseRun : undefined), []);
  return (
    <GestureHandlerRootView role="main" style={styles.fill}>
      <StatusBar barStyle="dark-content" />
      <Provider store={store}>
        <Gate opensAfter={whenReady}>
          <RootBoundary onFailedStart={troubles.add} onGoodStart={troubles.end}>
            <QueryClientProvider client={queryClient}>
              <RootNavigator />
            </QueryClientProvider>
          </RootBoundary>
        </Gate>
      </Provider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
