import { Platform } from 'react-native';

type BranchParameters = Readonly<Record<string, unknown>>;

/** Each platform has a path of its own. */
const pathParameter = `$${Platform.OS}_deeplink_path`;

/** The link that a clicked link of the attribution service stands for. */
export function findBranchLink(parameters: BranchParameters | null | undefined): string | undefined {
  if (!parameters || isSet(parameters['+non_branch_link']) || !isSet(parameters['+clicked_branch_link']))
    return undefined;
  const link = parameters[pathParameter];
  return typeof link === 'string' && link ? link : undefined;
}

/** The service may write a flag as a text. */
const isSet = (flag: unknown) => Boolean(flag) && flag !== 'false';
