import type { TextKey, TextName } from '@/locales';
import { distanceUnitsByType, UnitSystems } from './units';

/** The figures of a run that can be typed in; each is named after its field in the run's raw metrics. */
export const TreadmillDataMetricTypes = {
  TIME: 'totalTime',
  DISTANCE: 'distance',
  PACE: 'pace',
  ELEVATION: 'elevation_gain',
  CALORIES: 'calories',
} as const;
export type TreadmillDataMetricTypes =
  (typeof TreadmillDataMetricTypes)[keyof typeof TreadmillDataMetricTypes];

export interface TreadmillInput {
  label: TextKey | TextName<'postRun'>;
  icon?: 'IconMetricDistance' | 'IconMetricPace' | 'IconMetricCalories' | 'IconMetricElevation';
  suffix?: string;
  isDecimal: boolean;
  maxLength: number;
}

export interface TreadmillInputSection {
  sectionLabel?: TextName<'postRun'>;
  type: TreadmillDataMetricTypes;
  inputs: readonly TreadmillInput[];
}

/** The form on which a runner types in what the treadmill showed. */
export function getTredmillDataInputs(unitSystem: UnitSystems): TreadmillInputSection[] {
  const distanceUnit = distanceUnitsByType[unitSystem];
  return [
    {
      sectionLabel: 'time',
      type: TreadmillDataMetricTypes.TIME,
      inputs: [
        { label: 'units:hours', isDecimal: false, maxLength: 3 },
        { label: 'units:minutes', isDecimal: false, maxLength: 2 },
        { label: 'units:seconds', isDecimal: false, maxLength: 2 },
      ],
    },
    {
      sectionLabel: 'otherData',
      type: TreadmillDataMetricTypes.DISTANCE,
      inputs: [
        {
          label: 'distance',
          icon: 'IconMetricDistance',
          suffix: distanceUnit,
          isDecimal: true,
          maxLength: 5,
        },
      ],
    },
    {
      type: TreadmillDataMetricTypes.PACE,
      inputs: [
        {
          label: 'pace',
          icon: 'IconMetricPace',
          suffix: `/ ${distanceUnit}`,
          isDecimal: true,
          maxLength: 5,
        },
      ],
    },
    {
      type: TreadmillDataMetricTypes.CALORIES,
      inputs: [
        { label: 'calories', icon: 'IconMetricCalories', suffix: 'kcal', isDecimal: false, maxLength: 6 },
      ],
    },
    {
      type: TreadmillDataMetricTypes.ELEVATION,
      inputs: [
        {
          label: 'elevation',
          icon: 'IconMetricElevation',
          suffix: unitSystem === UnitSystems.IMPERIAL ? 'ft ' : 'm',
          isDecimal: false,
          maxLength: 4,
        },
      ],
    },
  ];
}
