import type { HealthStore } from '../../src/platform/health.types';

export const phoneHealth = {
  status: 'denied' as unknown,
  /** What the person answers when the health store asks. */
  answer: 'granted',
  workouts: [] as object[],
  /** How many of the next calls fail. */
  failures: 0,

  reset() {
    Object.assign(phoneHealth, { status: 'denied', answer: 'granted', workouts: [], failures: 0 });
  },
};

async function answer() {
  if (phoneHealth.failures === 0) return;
  phoneHealth.failures -= 1;
  throw new Error('The health store does not answer');
}

export const healthStore: HealthStore | null = {
  async requestWatchHealthkitAuthorization() {
    await answer();
    phoneHealth.status = phoneHealth.answer;
  },
  async getWathHealthkitAuthorization() {
    await answer();
    return [phoneHealth.status];
  },
  async saveHealthData(workout) {
    await answer();
    phoneHealth.workouts.push(workout);
  },
};
