import { expect, it, vi } from 'vitest';
import { runService } from './runService.android';

/** An Android phone stays awake behind its locked screen for as long as a task is open. */
const phone = vi.hoisted(() => ({ openTasks: 0 }));

vi.mock('react-native-background-actions', () => {
  let isRunning = false;
  let endTask = () => {};
  const service = {
    isRunning: () => isRunning,
    async start(task: () => Promise<void>) {
      isRunning = true;
      phone.openTasks += 1;
      const isStopped = new Promise<void>((resolve) => {
        endTask = resolve;
      });
      isStopped.then(() => {
        phone.openTasks -= 1;
      });
      task().then(service.stop);
    },
    async stop() {
      endTask();
      isRunning = false;
    },
  };
  return { default: service };
});

it('keeps an Android phone awake until the run is over, and not longer', async () => {
  const notice = { title: 'Your run', body: 'Goes on' };
  const look = async () => {
    await new Promise((resolve) => setTimeout(resolve));
    return phone.openTasks;
  };
  await runService.start(notice);
  expect(await look()).toBe(1);
  // The next run begins within the last words of this one.
  await runService.start(notice);
  expect(await look()).toBe(1);
  await runService.stop();
  expect(await look()).toBe(0);
});
