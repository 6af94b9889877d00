import { capitalise } from '@/utils/texts';

/** "mary.ANN+run@example.com" is Mary Ann, until she says otherwise. */
export function convertEmailToName(email = '') {
  const [account = ''] = email.split('@');
  const [name = ''] = account.split('+');
  return name.split('.').filter(Boolean).map(capitalise).join(' ');
}
