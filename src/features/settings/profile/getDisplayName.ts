import type { UserInfo } from '@/records/user';
import { convertEmailToName } from './convertEmailToName';

export const getDisplayName = ({ name, email }: Pick<UserInfo, 'name' | 'email'>) =>
  name?.trim() || convertEmailToName(email);
