import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectors } from '@/core/selectors';
import { locale, useText } from '@/locales';

/** In a browser the texts of a language are a download, and nobody waits longer than this for it. */
const LONGEST_WAIT = 3000;

/** Whether the first screen can be seen: in the person's language, or in English after a while. */
export function useFirstTexts() {
  useText();
  const language = useSelector(selectors.user.getLocale);
  const isChanging = useSelector(selectors.ui.getOnSync.app).loading;
  const areThere = locale.language === language && !isChanging;
  const [isReady, setReady] = useState(areThere);
  if (areThere && !isReady) setReady(true);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return isReady;
}
