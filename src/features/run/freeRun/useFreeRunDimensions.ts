import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { selectors } from '@/core/selectors';
import { theme } from '@/theme/theme';
import { calculateFreeRunDimensions } from './freeRunLayout';

/** The sizes that the pieces of the screen share. On a treadmill nobody measures splits. */
export function useFreeRunDimensions() {
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  return useMemo(() => calculateFreeRunDimensions(theme.footer, !useTreadmill), [useTreadmill]);
}
