import { useRef } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  ControlListItem,
  ControlListItemTypes,
  HandledScrollView,
  MenuListItem,
  RegularHeader,
} from '@/components';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { Dialog, type DialogHandle } from '@/overlays/Dialog';
import { BeneathDialogs } from '@/overlays/ModalLayer';
import { ExplainedCard } from './ExplainedCard';

const isMotionGranted = selectors.permissions.isPermissionGranted(PermissionIds.MOTION);

export function PermissionsSettingsView() {
  const t = useText('settings');
  const dispatch = useDispatch();
  const locationUse = useSelector(getLocationUse);
  const hasMotion = useSelector(isMotionGranted);
  const healthStatus = useSelector(selectors.permissions.getStatus(PermissionIds.WATCH_HEALTH));
  const healthPath = useRef<DialogHandle>(null);

  const toggle = (id: PermissionIds) => dispatch(actions.permissions.togglePermission(id));

  /** The app can ask for access to Apple Health only once. After that, a dialog says where the person can change it. */
  const handleHealthPress = () => {
    if (healthStatus !== PermissionStatus.DENIED) {
      healthPath.current?.open();
      return;
    }
    toggle(PermissionIds.WATCH_HEALTH);
    dispatch(actions.ui.setIntroduced(IntroducedKeys.APPLE_HEALTH, true));
  };

  return (
    <>
      <BeneathDialogs>
        <RegularHeader title={t('permissions')} />
        <HandledScrollView>
          <ExplainedCard explanation={t('weNeedToKnowYour')}>
            <MenuListItem
              title={t('location')}
              trail={t(locationUse)}
              onPress={() => toggle(PermissionIds.LOCATION)}
              testID="button_toggleLocation"
            />
          </ExplainedCard>
          <ExplainedCard explanation={t('allowUsToUseSteps')}>
            <ControlListItem
              title={t('motionNFitness')}
              type={ControlListItemTypes.TOGGLE}
              isActive={hasMotion}
              onPress={() => toggle(PermissionIds.MOTION)}
              testID={`button_toggleMotion_${hasMotion ? 'on' : 'off'}`}
            />
          </ExplainedCard>
          {Platform.OS === 'ios' && healthStatus !== PermissionStatus.UNAVAILABLE && (
            <ExplainedCard>
              <MenuListItem title="Apple Health" onPress={handleHealthPress} />
            </ExplainedCard>
          )}
        </HandledScrollView>
      </BeneathDialogs>
      <Dialog ref={healthPath} content={healthPathContent} closeOnPrimaryPress showSecondaryButton={false} />
    </>
  );
}

const healthPathContent = {
  titleKey: 'permissions:applHealthPermissions',
  bodyKey: 'permissions:permissionPath',
  actionLabelKey: 'common:ok',
};

const getLocation = selectors.permissions.getStatus(PermissionIds.LOCATION);
const getLocationInBackground = selectors.permissions.getStatus(PermissionIds.LOCATION_ALWAYS);

/**
 * `unavailable` doesn't count as granted here. In a browser, the location in the background is always unavailable, and
 * over an insecure connection, any location is.
 */
function getLocationUse(state: RootState) {
  if (getLocation(state) !== PermissionStatus.GRANTED) return 'off';
  return getLocationInBackground(state) === PermissionStatus.GRANTED ? 'always' : 'whileUsing';
}
