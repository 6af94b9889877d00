import type { TextName } from '@/locales';
import type { ColorKey } from '@/theme/theme';

/** The shape of the way to the target weight; the figures beside it are the person's own. */
export const weightLossPredictionCurve = [2.95, 3, 2.8, 2.1, 1.2, 0.9, 0.8] as const;

export const summaryPoints = [
  'tailoredRunningPlan',
  'warmupAndCooldown',
  'aCompleteGuideOnRunning',
  'balancedMealPlanThatsDesigned',
  'featuresToBoostYourMotivation',
] as const;

export const summaryBodyChanges = [
  { label: 'upperBody', value: '-11%' },
  { label: 'waist', value: '-8%' },
  { label: 'thighs', value: '-20%' },
  { label: 'legs', value: '-16%' },
] as const;

interface BmiRange {
  label: TextName<'summaryView'>;
  sublabel: string;
  /** Up to, but not including, the upper bound. */
  range: readonly [from: number, to: number];
  color: ColorKey;
}

export const bmiRanges: readonly BmiRange[] = [
  { label: 'veryLow', sublabel: '<16', range: [0, 16], color: 'blue100' },
  { label: 'low', sublabel: '16-18.5', range: [16, 18.5], color: 'purple100' },
  { label: 'normal', sublabel: '18.5-25', range: [18.5, 25], color: 'primary75' },
  { label: 'increased', sublabel: '25-30', range: [25, 30], color: 'orange100' },
  { label: 'high', sublabel: '30+', range: [30, 10000], color: 'red100' },
];

/** Below it a weight is considered unhealthy. */
export const LOWEST_HEALTHY_BMI = 18.5;
