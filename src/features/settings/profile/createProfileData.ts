import { UserProfileDataTypes } from '@/constants/user';
import type { userSelectors } from '@/core/slices/userSlice';
import { t } from '@/locales';
import { getDisplayName } from './getDisplayName';

interface ProfileRow {
  type: UserProfileDataTypes;
  /** The value as it is shown. Undefined if it isn't known. */
  sublabel?: string;
}

type FormattedProfile = ReturnType<typeof userSelectors.getFormattedUserProfileInfo>;

/** The rows of the personal details. */
export function createProfileData(profile: FormattedProfile): ProfileRow[] {
  const { gender, age, ageRange, height, weight, target_weight } = profile;
  const texts: Record<UserProfileDataTypes, string | undefined> = {
    name: getDisplayName(profile),
    gender: t(`personalInfo:${gender}`),
    age: ageRange || age,
    height,
    weight,
    target_weight,
  };
  return Object.values(UserProfileDataTypes).map((type) => ({ type, sublabel: texts[type] }));
}
