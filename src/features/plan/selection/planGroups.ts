import {
  FIVE_K_PLAN_IMAGE,
  type ImageName,
  TEN_K_PLAN_IMAGE,
  TWENTY_ONE_K_PLAN_IMAGE,
  WEIGHT_LOSS_PLAN_IMAGE,
} from '@/components/images';
import { TrainingPlanGroup } from '@/constants/user';
import type { TextLookup, TextName } from '@/locales';

/** A training plan as its card shows it. */
export interface PlanGroupCard {
  trainingPlanGroup: TrainingPlanGroup;
  title: string;
  subtitle: string;
  photo: ImageName;
}

export interface PlanGroupDescription {
  title: string;
  subtitle: string;
  overview: string;
  experienceLevel: string;
  duration: string;
  photo: ImageName;
}

interface PlanGroup {
  trainingPlanGroup: TrainingPlanGroup;
  photo: ImageName;
  /** What the keys of its texts begin with. */
  name: 'fiveK' | 'tenK' | 'weightLoss' | 'twentyOneK';
  /** The line below the title of its description, if that differs from the card's. */
  challenge?: TextName<'workoutsFullPlan'>;
}

/** The plans on offer. There are others, such as that for a marathon, which have no card. */
const planGroups: readonly PlanGroup[] = [
  {
    trainingPlanGroup: TrainingPlanGroup.FIVE_K,
    photo: FIVE_K_PLAN_IMAGE,
    name: 'fiveK',
    challenge: 'fiveKChallenge',
  },
  {
    trainingPlanGroup: TrainingPlanGroup.TEN_K,
    photo: TEN_K_PLAN_IMAGE,
    name: 'tenK',
    challenge: 'tenKChallenge',
  },
  { trainingPlanGroup: TrainingPlanGroup.DEFAULT, photo: WEIGHT_LOSS_PLAN_IMAGE, name: 'weightLoss' },
  { trainingPlanGroup: TrainingPlanGroup.TWENTY_ONE_K, photo: TWENTY_ONE_K_PLAN_IMAGE, name: 'twentyOneK' },
];

type Translate = TextLookup<'workoutsFullPlan'>;

export const createPlanCards = (t: Translate): PlanGroupCard[] =>
  planGroups.map(({ trainingPlanGroup, photo, name }) => ({
    trainingPlanGroup,
    photo,
    title: t(`${name}Title`),
    subtitle: t(`${name}Subtitle`),
  }));

export function createPlanDescriptions(t: Translate) {
  const descriptions: { [group in TrainingPlanGroup]?: PlanGroupDescription } = {};
  for (const { trainingPlanGroup, photo, name, challenge } of planGroups) {
    descriptions[trainingPlanGroup] = {
      photo,
      title: t(`${name}Title`),
      subtitle: t(challenge ?? `${name}Subtitle`),
      overview: t(`${name}Overview`),
      experienceLevel: t(`${name}ExperienceLevel`),
      duration: t(`${name}Duration`),
    };
  }
  return descriptions;
}
