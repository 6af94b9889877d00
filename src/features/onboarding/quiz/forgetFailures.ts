import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';

/** A new try takes with it what was said of the last one, or a bad connection leaves a pile of alerts. */
export const forgetFailures = () => actions.ui.removeAlertWithType(TarvoAlertTypes.DEFAULT);
