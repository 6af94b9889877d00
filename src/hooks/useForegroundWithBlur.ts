import type { DependencyList } from 'react';
import { useBlured } from './useBlured';
import { useForeground } from './useForeground';

export function useForegroundWithBlur(dependencies: DependencyList = []) {
  const isForeground = useForeground(dependencies);
  const isBlured = useBlured(dependencies);
  return isForeground && !isBlured;
}
