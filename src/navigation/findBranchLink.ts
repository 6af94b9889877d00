import { Platform } from 'react-native';

type BranchParameters = Readonly<Record<string, unknown>>;

/** The service has a parameter for each platform, such as `$ios_deeplink_path`. */
const pathParameter = `$${Platform.OS}_deeplink_path`;

/** The link into the app that belongs to a clicked link of the attribution service. */
export function findBranchLink(parameters: BranchParameters | null | undefined): string | undefined {
  if (!parameters || isSet(parameters['+non_branch_link']) || !isSet(parameters['+clicked_branch_link']))
    return undefined;
  const link = parameters[pathParameter];
  return typeof link === 'string' && link ? link : undefined;
}

/** The service may send a flag as a text: "false" instead of false. */
const isSet = (flag: unknown) => Boolean(flag) && flag !== 'false';
