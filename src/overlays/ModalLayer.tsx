import { type ReactNode, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDialogFocus } from '@/components/sheet/useDialogFocus';
import { backButton } from '@/platform/backButton';

interface ModalLayerProps {
  /** What a screen reader says when it opens. */
  label?: string;
  /** Without it, the back button does nothing: the screens below stay as they are. */
  onBack?: () => void;
  children: ReactNode;
}

/**
 * Covers the screens and whatever was opened before. While it is there, only what lies uppermost can be reached
 * by a screen reader, the keyboard and the back button.
 */
export function ModalLayer({ label, onBack, children }: ModalLayerProps) {
  const [layer] = useState(() => Symbol(label));
  const isUppermost = useUppermost() === layer;
  useEffect(() => {
    change([...layers, layer]);
    return () => change(layers.filter((other) => other !== layer));
  }, [layer]);
  const dialog = useDialogFocus();

  const latestOnBack = useRef(onBack);
  useEffect(() => {
    latestOnBack.current = onBack;
  });
  useEffect(
    () =>
      backButton.onPress(() => {
        latestOnBack.current?.();
        return true;
      }),
    [],
  );

  return (
    <View
      ref={dialog}
      role={label ? 'dialog' : undefined}
      aria-modal
      aria-label={label}
      aria-hidden={!isUppermost}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}

/** The screens, which are out of reach while a layer covers them. */
export function CoveredScreens({ children }: { children: ReactNode }) {
  const isCovered = useUppermost() !== undefined;
  return (
    <View aria-hidden={isCovered} style={styles.screens}>
      {children}
    </View>
  );
}

let layers: readonly symbol[] = [];
const listeners = new Set<() => void>();

function change(newLayers: readonly symbol[]) {
  layers = newLayers;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const getUppermost = () => layers.at(-1);
const useUppermost = () => useSyncExternalStore(subscribe, getUppermost, getUppermost);

const styles = StyleSheet.create({
  screens: { flex: 1 },
});
