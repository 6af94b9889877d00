import BackgroundService from 'react-native-background-actions';
import type { RunService } from './runService.types';

/**
 * Behind a locked screen, React Native's timers only ring while a task is running, so this one never ends by itself.
 */
const stayAwake = () => new Promise<void>(() => {});

export const runService: RunService = {
  async start({ title, body }) {
    // A second start would leave the first task open for ever.
    if (BackgroundService.isRunning()) await BackgroundService.stop();
    await BackgroundService.start(stayAwake, {
      taskName: 'run',
      taskTitle: title,
      taskDesc: body,
      taskIcon: { name: 'notification_icon', type: 'drawable' },
      color: '#11ab51',
      // Android's kind for exercise trackers, which has no time limit. "location" would need a permission.
      foregroundServiceType: ['health'],
    });
  },
  stop: () => BackgroundService.stop(),
};
