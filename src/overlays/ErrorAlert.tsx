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
  /** Learns how far the alert reaches up from the lower edge, and 0 when it goes. */
  onReach?: (reach: number) => void;
}

/** Shows the queued alerts one at a time, the oldest first. Each stays until the person has dismissed it. */
export function ErrorAlert(props: ErrorAlertProps) {
  const alerts = useSelector(selectors.ui.getNotSilentAlerts);
  return alerts.length > 0 && <AlertToast {...props} alerts={alerts} />;
}

function AlertToast({ alerts, onReach }: ErrorAlertProps & { alerts: readonly UiAlert[] }) {
  const dispatch = useDispatch();
  const toast = useRef<ToastHandle>(null);
  const shownId = useRef<string>(undefined);

  useEffect(() => {
    const [alert] = alerts;
    if (!alert) return;
    // The one that is shown stays, and may just be sliding out. What has arrived behind it is only felt.
    if (alert.id === shownId.current) vibrate('notificationError');
    else {
      const { title, body, type } = alert;
      toast.current?.open('notificationError', { title, body, icon: tarvoAlertIcons[type] });
    }
    shownId.current = alert.id;
  }, [alerts]);

  const remove = () => {
    if (shownId.current) dispatch(actions.ui.removeAlert(shownId.current));
  };
  return <Toast ref={toast} isFloating isDismissable onHidden={remove} onReach={onReach} />;
}

export const tarvoAlertIcons: Partial<Record<TarvoAlertTypes, IconSet>> = {
  [TarvoAlertTypes.NETWORK]: IconNoInternet,
};
