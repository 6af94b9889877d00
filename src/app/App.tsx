import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { Text } from '@/components/text/Text';
import { dispatchService } from '@/core/dispatchService';
import { loadFonts } from '@/theme/fonts';
import { Gate } from './Gate';
import { configStore } from './store';

const { store, whenRestored } = configStore();
dispatchService.register(store);
const whenReady = Promise.all([whenRestored, loadFonts()]);

export function App() {
  return (
    <GestureHandlerRootView style={styles.fill}>
      <Provider store={store}>
        <Gate opensAfter={whenReady}>
          <View style={styles.fill}>
            <Text>Tarvo</Text>
          </View>
        </Gate>
      </Provider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
