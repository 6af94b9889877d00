import { requireOptionalNativeModule } from 'expo';
import type {
  AnalyticsModules,
  FirebaseModule,
  OptimoveModule,
  SingularModule,
} from './analyticsModules.types';

/** These services run on phones alone, in builds that bring their native module. */
export const analyticsModules: AnalyticsModules = {
  firebase: requireOptionalNativeModule<FirebaseModule>('RNFBAnalyticsModule'),
  optimove: requireOptionalNativeModule<OptimoveModule>('Optimove'),
  singular: requireOptionalNativeModule<SingularModule>('Singular'),
};
