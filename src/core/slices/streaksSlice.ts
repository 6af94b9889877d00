import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { LostStreak, PendingStreakAction } from '@/records/streaks';
import { deepMerge } from '@/utils/deepMerge';

export interface StreaksState {
  currentStreak?: number;
  /** In runs. Undefined or 0 until the person has chosen a goal. */
  streakGoal?: number;
  /** The date of the next milestone. So far, the server doesn't send one. */
  nextMilestone?: string;
  /** What the pages of the streak still have to show. It also survives a restart. */
  pendingStreakAction?: PendingStreakAction;
  /**
   * Lost streaks that people on this phone have been told about. They stay after a sign-out, so that nobody is told
   * twice.
   */
  lostStreaks: LostStreak[];
}

const initialState: StreaksState = { lostStreaks: [] };

export const StreaksSlice = createSlice({
  name: 'streaks',
  initialState,
  reducers: {
    refreshStreaks: unchanged,
    refreshLatestStreak: unchanged,
    setStreakData(state, { payload }: PayloadAction<Partial<StreaksState>>) {
      deepMerge(state, payload);
    },
    changeStreakGoal: {
      prepare: (goal: number, isFirstRun?: boolean, onFinish?: () => void) => ({
        payload: { goal, onFinish, isFirstRun },
      }),
      reducer: unchanged,
    },
    setPendingStreakAction(state, { payload }: PayloadAction<PendingStreakAction | undefined>) {
      state.pendingStreakAction = payload;
    },
    openLostStreaksSheet: carries<number>(),
    leaveStreaksFlow: carries<Pick<PendingStreakAction, 'isInPostWorkoutFlow' | 'leaveActions'>>(),
    addLostStreak(state, { payload }: PayloadAction<LostStreak>) {
      state.lostStreaks.push(payload);
    },
    clear: ({ lostStreaks }) => ({ ...initialState, lostStreaks }),
  },
});

export const streaksConfig: PersistConfig<StreaksState> = { key: 'streaks' };

interface WithStreaks {
  streaks: StreaksState;
}

export const streaksSelectors = {
  getCurrentStreak: ({ streaks }: WithStreaks) => streaks.currentStreak,
  getStreakGoal: ({ streaks }: WithStreaks) => streaks.streakGoal,
  getNextMilestone: ({ streaks }: WithStreaks) => streaks.nextMilestone,
  getPendingStreakAction: ({ streaks }: WithStreaks) => streaks.pendingStreakAction,
  getLostStreaks: ({ streaks }: WithStreaks) => streaks.lostStreaks,
  getContainsLostStreak:
    (id: number) =>
    ({ streaks }: WithStreaks) =>
      streaks.lostStreaks.some((streak) => streak.id === id),
};
