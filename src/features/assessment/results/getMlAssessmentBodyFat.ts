import type { AssessmentRange } from '@/components';
import { BadgeColors } from '@/components/badge/badgeColors';
import { Genders } from '@/constants/user';
import { roundTo } from '@/utils/numbers';
import {
  ageToBodyFatRangesFemaleMatrix,
  ageToBodyFatRangesMaleMatrix,
  type BodyFatBounds,
} from './bodyTables';

interface BodyFatAssessment {
  /** Percent. */
  bodyFat: number;
  ranges: AssessmentRange[];
  /** The ages that the ranges hold for. */
  ageRangeLabel: string;
}

/** What part of a body is fat, estimated from its figures, and what is usual at that age. */
export function getMlAssessmentBodyFat(
  gender: Genders,
  age?: number,
  bmi?: number,
): BodyFatAssessment | undefined {
  if (!age || !bmi) return undefined;
  const table = gender === Genders.FEMALE ? ageToBodyFatRangesFemaleMatrix : ageToBodyFatRangesMaleMatrix;
  const ages = Object.keys(table).map(Number);
  const row = findRow(ages, age);
  const bounds = table[ages[row] ?? 0];
  return {
    bodyFat: roundTo(getBodyFat(bmi, age, gender), 2),
    ranges: bounds ? toRanges(bounds) : [],
    ageRangeLabel: getAgeRangeLabel(ages, row),
  };
}

/** Deurenberg's formula for adults. */
const getBodyFat = (bmi: number, age: number, gender: Genders) =>
  1.2 * bmi + 0.23 * age - (gender === Genders.MALE ? 16.2 : 5.4);

/** Whoever is older than the table goes is compared with its oldest. An age that can't be is taken for thirty. */
function findRow(ages: number[], age: number) {
  if (age < 0) return ages.indexOf(30);
  const row = ages.findIndex((highest) => age < highest + 1);
  return row < 0 ? ages.length - 1 : row;
}

function getAgeRangeLabel(ages: number[], row: number) {
  if (row === 0) return `< ${ages[0]}`;
  return row === ages.length - 1 ? `${ages[row - 1]}+` : `${ages[row - 1]} - ${ages[row]}`;
}

const toRanges = ([lean, ideal, average, above, end]: BodyFatBounds): AssessmentRange[] => [
  { label: 'mlAssessmentSummary:lean', color: BadgeColors.BLUE, range: [lean, ideal] },
  { label: 'mlAssessmentSummary:ideal', color: BadgeColors.PRIMARY, range: [ideal, average] },
  { label: 'mlAssessmentSummary:average', color: BadgeColors.ORANGE, range: [average, above] },
  { label: 'mlAssessmentSummary:aboveAverage', color: BadgeColors.RED, range: [above, end] },
];
