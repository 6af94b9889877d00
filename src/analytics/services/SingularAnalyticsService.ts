import { config } from '@/config/config';
import { DeeplinkTypes } from '@/constants/deeplinks';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { analyticsModules } from '@/platform/analyticsModules';
import type { AnalyticsService } from './AnalyticsService';

const { singular } = analyticsModules;

/** Finds out where an installation came from, and opens the link that led to it. */
export const SingularAnalyticsService: AnalyticsService = {
  init() {
    singular?.addListener('onLink', (params) =>
      dispatch(actions.navigation.openDeeplink({ type: DeeplinkTypes.SINGULAR, params })),
    );
    return singular?.start({
      apiKey: config.SINGULAR_SDK_KEY,
      secret: config.SINGULAR_SDK_SECRET,
      facebookAppId: config.FB_ADD_ID,
      skAdNetworkEnabled: true,
    });
  },
  logOutUser: () => singular?.unsetCustomUserId(),
  setUserId: (id) => singular?.setCustomUserId(id),
};
