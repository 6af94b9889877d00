import type { TextName } from '@/locales';
import type { ColorKey } from '@/theme/theme';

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
