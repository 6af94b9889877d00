import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** Shows how long any Expo app takes to start. */
function EmptyApp() {
  return <Text testID="first-screen">Empty</Text>;
}

registerRootComponent(EmptyApp);
