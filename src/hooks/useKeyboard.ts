import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** Whether the on-screen keyboard is shown, and how high it is. */
export function useKeyboard(): [isShown: boolean, height: number] {
  const [height, setHeight] = useState(0);
  useEffect(() => keyboard.onHeightChange(setHeight), []);
  return [height > 0, height];
}
