import { useEffect, useState } from 'react';
import { Text } from '@/components';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useText } from '@/locales';

/** Five, four, three, two, one. */
export function PoseWorkoutCountDown({ onCountdownEnd }: { onCountdownEnd: () => void }) {
  const t = useText('mlAssessment');
  const [left, setLeft] = useState(5);
  const end = useLatestCallback(onCountdownEnd);
  useEffect(() => {
    if (left === 0) {
      end();
      return undefined;
    }
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left, end]);
  return (
    <>
      <Text type="display">{left}</Text>
      <Text type="title_S">{t('getReady')}</Text>
    </>
  );
}
