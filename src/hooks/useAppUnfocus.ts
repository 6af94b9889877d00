import { useAppStateChange } from './useAppStateChange';

export function useAppUnfocus(callback: () => void) {
  useAppStateChange((state) => {
    if (state !== 'active') callback();
  });
}
