import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { LocalNotification } from '@/records/notifications';

export interface NotificationsState {
  /** Notifications that are scheduled once the person allows them. */
  pendingNotifications: LocalNotification[];
}

const initialState: NotificationsState = { pendingNotifications: [] };

export const NotificationsSlice = createSlice({
  name: 'notifications',
  initialState,
  reducers: {
    /** Nothing asks for such a notice yet. People are reminded of their workouts by `useSkippedWorkouts`. */
    tryScheduleNotification: carries<LocalNotification | undefined>(),
    addPendingNotification(state, { payload }: PayloadAction<LocalNotification>) {
      state.pendingNotifications.push(payload);
    },
    firePendingNotifications: unchanged,
    clearPendingNotifications: () => initialState,
  },
});

export const notificationsReducerConfig: PersistConfig<NotificationsState> = { key: 'notifications' };

export const notificationsSelectors = {
  getPendingNotifications: ({ notifications }: { notifications: NotificationsState }) =>
    notifications.pendingNotifications,
};
