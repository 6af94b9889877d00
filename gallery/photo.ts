import { Asset } from 'expo-asset';

const file: number = require('./assets/morningRun.jpg');

/** A picture as the backend would name it: by a whole address, which has no place for "localhost". */
export const photo = new URL(Asset.fromModule(file).uri, location.href).href.replace(
  'localhost',
  '127.0.0.1',
);
