import { RequestSentGraphic } from '@/components/images';
import { useText } from '@/locales';
import { FinalNote } from '../FinalNote';

export function RequestSent() {
  const t = useText('contactSupport');
  return <FinalNote image={RequestSentGraphic} title={t('requestSent')} text={t('youSubmitted')} />;
}
