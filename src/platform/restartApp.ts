import { reloadAppAsync } from 'expo';
import { runService } from './runService';

/**
 * Starts the app's code anew, but not its process. The run service has to be stopped first: the new code could not do
 * it.
 */
export const restartApp = () => void runService.stop().finally(() => reloadAppAsync());
