import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';

/** Removes the alerts of the last try. Otherwise they would pile up on a bad connection. */
export const forgetFailures = () => actions.ui.removeAlertWithType(TarvoAlertTypes.DEFAULT);
