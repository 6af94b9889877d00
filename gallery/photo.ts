import { Asset } from 'expo-asset';

const file: number = require('./assets/morningRun.jpg');

/**
 * The address of a picture. The app only shows those from hosts with a dot in their names, so "localhost" becomes
 * "127.0.0.1".
 */
export const photo = new URL(Asset.fromModule(file).uri, location.href).href.replace(
  'localhost',
  '127.0.0.1',
);
