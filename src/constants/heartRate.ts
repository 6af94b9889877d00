import type { TextName } from '@/locales';
import type { ColorKey } from '@/theme/theme';

/** Upper bounds of the five zones in beats per minute. Each key is the age below which its row holds. */
export const ageToHZMatrix: Readonly<Record<number, readonly [number, number, number, number, number]>> = {
  20: [110, 148, 165, 180, 195],
  25: [106, 145, 162, 178, 192],
  30: [105, 142, 160, 172, 190],
  35: [103, 140, 155, 170, 185],
  40: [101, 138, 150, 165, 182],
  45: [100, 133, 148, 160, 179],
  50: [100, 130, 142, 155, 170],
  55: [98, 126, 140, 150, 169],
  60: [97, 122, 135, 148, 162],
  65: [96, 120, 130, 142, 160],
  200: [94, 120, 130, 140, 158],
};

interface HeartRateZoneDescription {
  color: ColorKey;
  title: TextName<'hrzones'>;
  description: TextName<'hrzones'>;
}

/** The zones from the calmest to the hardest; an exercise's `hr_zone` is a place in this list. */
export const heartRateZonesDescriptions: readonly HeartRateZoneDescription[] = [
  { color: 'purple100', title: 'recovery', description: 'improvesHealth' },
  { color: 'blue100', title: 'fatBurn', description: 'improvesEndurance' },
  { color: 'primary75', title: 'cardio', description: 'improvesAerobic' },
  { color: 'orange100', title: 'performance', description: 'increasesMaxPerformace' },
  { color: 'red100', title: 'speed', description: 'developsMaxPercormance' },
];
