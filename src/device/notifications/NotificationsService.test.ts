import { beforeEach, expect, it } from 'vitest';
import { phoneNotices } from '../../../test/phone/notifications';
import { isValidNotification, NotificationsService } from './NotificationsService';
import { NotificationChannels } from './notificationChannels';

beforeEach(() => phoneNotices.reset());

const notice = (id: string, secondsAhead = 30) => ({
  id,
  title: 'Brisk walk is complete',
  body: 'Up next: Easy run.',
  channelId: NotificationChannels.WORKOUT_UPDATES,
  timestamp: Date.now() + secondsAhead * 1000,
});

it('creates the channels when the app starts, under names that people understand', () => {
  expect(phoneNotices.channels).toMatchObject([
    { id: 'general_updates', name: 'General updates' },
    {
      id: 'workouts_updates',
      name: 'Workout updates',
      description: expect.stringMatching(/ phone is locked/),
    },
  ]);
});

it('schedules notices, but none for a moment that has passed', async () => {
  await NotificationsService.scheduleNotification(notice('1000', -1));
  await NotificationsService.scheduleNotification(notice('1001', 1));
  expect(phoneNotices.scheduled).toMatchObject([{ id: '1001', isTimeSensitive: true }]);
});

it('cancels one notice by its number, all scheduled ones, or all', async () => {
  const { timestamp, ...shown } = notice('100');
  await NotificationsService.notifyNow(shown);
  for (const id of ['1000', '1001', '1002']) await NotificationsService.scheduleNotification(notice(id));
  await NotificationsService.cancelNotification(1000);
  expect(phoneNotices.scheduled.map(({ id }) => id)).toEqual(['1001', '1002']);
  await NotificationsService.cancelAllScheduled();
  expect(phoneNotices).toMatchObject({ scheduled: [], shown: [shown] });
  await NotificationsService.cancelAll();
  expect(phoneNotices.shown).toEqual([]);
});

it('clears the badge only if there is one', async () => {
  await NotificationsService.resetBadgeCount();
  expect(phoneNotices.badgesWritten).toBe(0);
  phoneNotices.badge = 3;
  await NotificationsService.resetBadgeCount();
  expect(phoneNotices).toMatchObject({ badge: 0, badgesWritten: 1 });
});

it('does not throw when the phone refuses notices', async () => {
  phoneNotices.isForbidden = true;
  const { cancelAll, cancelAllScheduled, scheduleNotification } = NotificationsService;
  await Promise.all([scheduleNotification(notice('1')), cancelAllScheduled(), cancelAll()]);
  expect(phoneNotices.scheduled).toEqual([]);
});

it.each([
  [{ title: 'Warm-up complete', body: 'Up next: Easy run.' }, true],
  [{ title: 'Warm-up complete', body: '' }, false],
  [{ body: 'Up next: Easy run.' }, false],
])('%j can be shown: %s', (texts, expected) => {
  expect(isValidNotification(texts)).toBe(expected);
});
