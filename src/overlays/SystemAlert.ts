import { Alert } from 'react-native';
import type { SystemAsk } from './SystemAlert.types';
import { translateText } from './translateText';

/** Asks a question in the phone's own style. */
export const SystemAlert: SystemAsk = {
  ask: ({ title, message = '', accept, refuse }) =>
    Alert.alert(
      translateText(title),
      translateText(message),
      [accept, refuse].map(({ label, onPress }) => ({ text: translateText(label), onPress })),
    ),
};
