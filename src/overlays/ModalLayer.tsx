import { createContext, type ReactNode, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackPress } from '@/components/sheet/useBackPress';
import { useDialogFocus } from '@/components/sheet/useDialogFocus';
import { theme } from '@/theme/theme';
import { AlertReach } from './AlertReach';

interface ModalLayerProps {
  /** What a screen reader says when it opens. */
  label?: string;
  /** Without it, the back button does nothing: the screens below stay as they are. */
  onBack?: () => void;
  /** Slides in from the lower edge. */
  isSheet?: boolean;
  children: ReactNode;
}

/**
 * Covers the screens and whatever was opened before. While it is there, only what lies uppermost can be reached
 * by a screen reader, the keyboard and the back button.
 */
export function ModalLayer({ label, onBack, isSheet = false, children }: ModalLayerProps) {
  const isInScreen = useContext(InScreens);
  const [layer] = useState<Layer>({ isInScreen, isSheet });
  const open = useLayers();
  const isCovered = open.includes(layer) && open.at(-1) !== layer;
  useEffect(() => {
    change([...layers, layer]);
    return () => change(layers.filter((other) => other !== layer));
  }, [layer]);
  const dialog = useDialogFocus(onBack);

  useBackPress(onBack);

  return (
    <View
      ref={dialog}
      {...(label && { role: 'dialog', 'aria-modal': true, 'aria-label': label })}
      aria-hidden={isCovered}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}

/** The screens, which are out of reach while a layer from outside covers them. */
export function CoveredScreens({ children }: { children: ReactNode }) {
  const isCovered = useIsCovered();
  return (
    <View aria-hidden={isCovered} style={styles.screens}>
      <InScreens value={true}>{children}</InScreens>
    </View>
  );
}

/** Whether a layer from outside covers the screens. */
export const useIsCovered = () => useLayers().some(({ isInScreen }) => !isInScreen);

/** Sheets, and what a screen opens over itself, keep their buttons above an error alert at the lower edge. */
export function useHasRoomForAlert() {
  const top = useLayers().at(-1);
  return top !== undefined && (top.isSheet || top.isInScreen);
}

/** What a dialog leaves free below it: over one that a screen opens lies the error alert. */
export function useRoomBelow() {
  const isInScreen = useContext(InScreens);
  const alertReach = useContext(AlertReach);
  return (isInScreen && alertReach) || theme.footerSmall;
}

/** What a screen shows beneath the dialogs that it draws itself, which are out of reach for it in the same way. */
export function BeneathDialogs({ children }: { children: ReactNode }) {
  const isCovered = useLayers().some(({ isInScreen }) => isInScreen);
  return (
    <View aria-hidden={isCovered} style={styles.screens}>
      {children}
    </View>
  );
}

const InScreens = createContext(false);

interface Layer {
  /** A dialog that a screen draws itself can't hide the screen without hiding itself. */
  isInScreen: boolean;
  isSheet: boolean;
}

let layers: readonly Layer[] = [];
const listeners = new Set<() => void>();

function change(newLayers: readonly Layer[]) {
  layers = newLayers;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const getLayers = () => layers;
export const isAnyLayerOpen = () => layers.length > 0;
const useLayers = () => useSyncExternalStore(subscribe, getLayers, getLayers);

const styles = StyleSheet.create({
  screens: { flex: 1 },
});
