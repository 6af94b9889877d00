import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { IconNoInternet, type IconSet } from '@/components';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { vibrate } from '@/platform/haptics';
import type { UiAlert } from '@/records/ui';
import { Toast, type ToastHandle } from './Toast';

interface ErrorAlertProps {
  /** Called with the height that the alert takes above the lower edge, and with 0 when it goes. */
  onReach?: (reach: number) => void;
}

/**
 * Shows the queued alerts one at a time, the oldest first. Each stays until the person has dismissed it, or until what it
 * is about has worked.
 */
export function ErrorAlert(props: ErrorAlertProps) {
  const alerts = useSelector(selectors.ui.getNotSilentAlerts);
  return alerts.length > 0 && <AlertToast {...props} alerts={alerts} />;
}

function AlertToast({ alerts, onReach }: ErrorAlertProps & { alerts: readonly UiAlert[] }) {
  const dispatch = useDispatch();
  const toast = useRef<ToastHandle>(null);
  const shownId = useRef<string>(undefined);
  const count = useRef(0);

  useEffect(() => {
    const [alert] = alerts;
    if (!alert) return;
    // The list has changed, but its first alert is still the one on the screen. It stays, or is just sliding out. For
    // an alert that has come behind it, the phone only vibrates.
    if (alert.id === shownId.current) {
      if (alerts.length > count.current) vibrate('notificationError');
    } else {
      const { title, body, type } = alert;
      toast.current?.open('notificationError', { title, body, icon: tarvoAlertIcons[type] });
    }
    shownId.current = alert.id;
    count.current = alerts.length;
  }, [alerts]);

  const remove = () => {
    if (shownId.current) dispatch(actions.ui.removeAlert(shownId.current));
  };
  return <Toast ref={toast} isFloating isDismissable onHidden={remove} onReach={onReach} />;
}

export const tarvoAlertIcons: Partial<Record<TarvoAlertTypes, IconSet>> = {
  [TarvoAlertTypes.NETWORK]: IconNoInternet,
};
