import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** What any Expo app costs at its start. */
function EmptyApp() {
  return <Text testID="first-screen">Empty</Text>;
}

registerRootComponent(EmptyApp);
