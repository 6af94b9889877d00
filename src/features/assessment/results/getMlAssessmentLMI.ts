import type { AssessmentRange } from '@/components';
import { BadgeColors } from '@/components/badge/badgeColors';
import { Genders } from '@/constants/user';
import { roundTo } from '@/utils/numbers';
import { femaleLMIRanges, type LeanMassBounds, maleLMIRanges } from './bodyTables';

interface LeanMassIndexAssessment {
  /** Kilograms for each square metre. */
  lmi: number;
  ranges: AssessmentRange[];
}

/** How much of a body is not fat, made comparable between tall and small people. */
export function getMlAssessmentLMI(
  bodyFat: number | undefined,
  heightInCm: number | undefined,
  weightInKg: number | undefined,
  gender: Genders,
): LeanMassIndexAssessment | undefined {
  if (!bodyFat || !heightInCm || !weightInKg) return undefined;
  return {
    lmi: getLMI(bodyFat, heightInCm / 100, weightInKg),
    ranges: toRanges(gender === Genders.MALE ? maleLMIRanges : femaleLMIRanges),
  };
}

function getLMI(bodyFat: number, height: number, weight: number) {
  const lean = (weight * (1 - bodyFat / 100)) / height ** 2;
  return roundTo(lean + 6.1 * (1.8 - height), 2);
}

const toRanges = ([below, average, above, end]: LeanMassBounds): AssessmentRange[] => [
  { label: 'mlAssessmentSummary:belowAverage', color: BadgeColors.RED, range: [below, average] },
  { label: 'mlAssessmentSummary:average', color: BadgeColors.ORANGE, range: [average, above] },
  { label: 'mlAssessmentSummary:aboveAverage', color: BadgeColors.PRIMARY, range: [above, end] },
];
