import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppleHealthIcon, IconSizes } from '@/components';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { Toast, ToastType } from '@/overlays/Toast';

const getStatus = selectors.permissions.getStatus(PermissionIds.WATCH_HEALTH);
const wasAsked = selectors.ui.getIntroduced(IntroducedKeys.APPLE_HEALTH);

/** Offers to write runs to the iPhone's health store, until it was used or closed once. */
export function HealthStorePrompt() {
  const t = useText('permissions');
  const dispatch = useDispatch();
  const isOpen = useSelector(getStatus) === PermissionStatus.DENIED;
  const isKnown = useSelector(wasAsked);
  if (Platform.OS !== 'ios' || !isOpen || isKnown) return null;
  const remember = () => dispatch(actions.ui.setIntroduced(IntroducedKeys.APPLE_HEALTH, true));
  return (
    <Toast
      type={ToastType.BLACK}
      isAlignCenter={false}
      icon={AppleHealthIcon}
      iconSize={IconSizes.X40}
      title={t('tarvoWorkoutsInAppleHealth')}
      body={t('justTapTurnOn')}
      secondaryButtonLabel={t('syncWithAppleHealth')}
      onSecondaryPress={() => {
        remember();
        dispatch(actions.permissions.tryRequestPermission(PermissionIds.WATCH_HEALTH));
      }}
      isDismissable
      onDismiss={remember}
    />
  );
}
