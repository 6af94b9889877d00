import { addDays, differenceInDays } from 'date-fns';
import type { GoalMilestoneStatus, GoalStatus, GoalTypes } from '@/constants/goals';
import { TrainingPlanGroup, UserSegments } from '@/constants/user';
import type { BackendContext } from '../frame/context';
import { localDay } from '../frame/localDay';
import { mayEatLess, predictWeight } from '../onboarding/predictWeight';
import type { Client, Profile } from '../session/clients';

interface Goal {
  type: GoalTypes;
  status: GoalStatus;
  progress: number;
  target: number;
  target_date: string;
  milestones: { value: number; status: GoalMilestoneStatus }[];
}

/** Where the milestones are on the way from the start to the target. */
const milestoneShares = [0, 0.25, 0.5, 0.75, 1];
const trainingDays = 12 * 7;
/** Metres in twelve weeks: twenty times the distance that the group trains for. */
const trainingDistances: Record<TrainingPlanGroup, number> = {
  [TrainingPlanGroup.DEFAULT]: 100_000,
  [TrainingPlanGroup.BEGINNER]: 100_000,
  [TrainingPlanGroup.FIVE_K]: 100_000,
  [TrainingPlanGroup.TEN_K]: 200_000,
  [TrainingPlanGroup.TWENTY_ONE_K]: 420_000,
  [TrainingPlanGroup.FORTY_TWO_K]: 840_000,
};

/**
 * The app shows the goal with the priority "primary". That is the weight for people who came to lose some, and the
 * distance for all others.
 */
export function findGoals(context: BackendContext, client: Client) {
  const { profile } = client;
  if (!profile) return [];
  const start = new Date(client.created_at);
  const daysGone = Math.max(0, differenceInDays(context.now(), start));
  const runs = context.store.table<{ distance: number }>('runs').all(client.code);
  const distance = runs.reduce((sum, run) => sum + run.distance, 0);
  const distanceGoal = findDistanceGoal(distance, profile.training_group, start, daysGone);
  const isToLoseWeight = profile.target_weight < profile.starting_weight && mayEatLess(profile);
  if (!isToLoseWeight) return [{ ...distanceGoal, priority: 'primary' }];
  const isRunner = profile.segment !== UserSegments.WEIGHT_LOSS;
  return [
    { ...findWeightGoal(profile, start, daysGone), priority: isRunner ? 'secondary' : 'primary' },
    { ...distanceGoal, priority: isRunner ? 'primary' : 'secondary' },
  ];
}

function findWeightGoal(profile: Profile, start: Date, daysGone: number): Goal {
  const { starting_weight, target_weight: target, weight: progress } = profile;
  const { weights, days } = predictWeight({ ...profile, weight: starting_weight });
  const expected = weights[Math.floor(daysGone / 7)] ?? target;
  return {
    type: 'weight-loss',
    status: findStatus(),
    progress,
    target,
    target_date: localDay(addDays(start, days)),
    milestones: milestoneShares.map((part) => {
      // Four decimals, because 145 lb are 65.7709 kg. With fewer, the goal would read 145.1 lb.
      const value = Math.round((starting_weight - part * (starting_weight - target)) * 1e4) / 1e4;
      return { value, status: part === 0 || progress <= value ? 'completed' : 'pending' };
    }),
  };

  function findStatus() {
    // A difference of half a kilogram means nothing: a body gains and loses that much in a day.
    if (progress <= target) return 'completed';
    if (progress > starting_weight + 0.5) return 'regressed';
    if (progress > expected + 0.5) return 'behind';
    return progress < expected - 0.5 ? 'ahead' : 'on_track';
  }
}

function findDistanceGoal(progress: number, group: TrainingPlanGroup, start: Date, daysGone: number): Goal {
  const target = trainingDistances[group];
  const lead = progress / target - daysGone / trainingDays;
  return {
    type: 'distance',
    status: progress >= target ? 'completed' : lead > 0.1 ? 'ahead' : lead < -0.1 ? 'behind' : 'on_track',
    progress,
    target,
    target_date: localDay(addDays(start, trainingDays)),
    milestones: milestoneShares.map((part) => {
      return { value: part * target, status: progress >= part * target ? 'completed' : 'pending' };
    }),
  };
}
