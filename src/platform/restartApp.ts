import { reloadAppAsync } from 'expo';

/** Starts the app's code anew, in the process that is there. */
export const restartApp = () => void reloadAppAsync();
