import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

function App() {
  return (
    <View>
      <Text>Tarvo</Text>
    </View>
  );
}

registerRootComponent(App);
