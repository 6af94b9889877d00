import type { RunService } from '../../src/platform/runService.types';

export const phoneRunService = { isOn: false };

export const runService: RunService = {
  async start() {
    phoneRunService.isOn = true;
  },
  async stop() {
    phoneRunService.isOn = false;
  },
};
