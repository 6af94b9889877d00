import { useDispatch, useSelector } from 'react-redux';
import { ControlListItem, ControlListItemTypes, RegularHeader } from '@/components';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { ExplainedCard } from './ExplainedCard';

const getStatus = selectors.permissions.getStatus(PermissionIds.NOTIFICATIONS);
const isSystemDenied = selectors.permissions.isPermissionSystemDenied(PermissionIds.NOTIFICATIONS);

export function NotificationsSettingsView() {
  const t = useText('settings');
  const dispatch = useDispatch();
  const isRefused = useSelector(isSystemDenied);
  const isOn = useSelector(getStatus) === PermissionStatus.GRANTED && !isRefused;
  return (
    <>
      <RegularHeader title={t('notifications')} />
      <ExplainedCard explanation={t('notificationsInclude')}>
        <ControlListItem
          title={t('notifications')}
          type={ControlListItemTypes.TOGGLE}
          isActive={isOn}
          onPress={() => dispatch(actions.permissions.togglePermission(PermissionIds.NOTIFICATIONS))}
          testID={`button_toggleNotifications_${isOn ? 'on' : 'off'}`}
        />
      </ExplainedCard>
    </>
  );
}
