// Gestures have to be set up before any other module loads.
import 'react-native-gesture-handler';
import './src/app/main';
