import type { PaginatedPageProps } from '@/components';
import { AccountDeletedGraphic } from '@/components/images';
import { useText } from '@/locales';
import { FinalNote } from '../FinalNote';

export function DeleteGoodbye(_: PaginatedPageProps) {
  const t = useText('deleteAccount');
  return <FinalNote image={AccountDeletedGraphic} title={t('accountDeleted')} text={t('thankYouForUsing')} />;
}
