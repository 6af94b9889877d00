import { capitalise } from '@/utils/texts';

/** Until somebody has given a name: "mary.ANN+run@example.com" is called Mary Ann. */
export function convertEmailToName(email = '') {
  const [account = ''] = email.split('@');
  const [name = ''] = account.split('+');
  return name.split('.').filter(Boolean).map(capitalise).join(' ');
}
