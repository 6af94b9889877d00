export { loadAsync as loadFontFaces } from 'expo-font';
