import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';

/** A new try takes with it what was said of the last one, or a bad line leaves a pile of alerts to put away. */
export const forgetFailures = () => actions.ui.removeAlertWithType(TarvoAlertTypes.DEFAULT);
