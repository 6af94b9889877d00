import { requireOptionalNativeModule } from 'expo';
import type { Inbox } from './inbox.types';

/** Only builds that bring the service have one. */
export const inbox = requireOptionalNativeModule<Inbox>('Optimove');
